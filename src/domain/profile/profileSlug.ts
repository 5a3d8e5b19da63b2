const MIN_LENGTH = 3;
const MAX_LENGTH = 32;

/** The web app's own pages, and words that the service keeps for itself. */
const RESERVED = new Set(
  `
latest get-published how-it-works covers unauthorized category categories magazine-submissions email-opt-out
email-opt-out-confirmed more-menu menu debug-menu work-detail work-list contest-rules vimeo-auth-start
vimeo-auth-finish ui-test result results best-of loves loved inbox conversation conversations
start-conversation suggested-credits credits opportunities opportunity collaborators collab casting
casting-calls casting-call fashion beauty art fine-art men model models makeup hair for-magazines
for-publishers print free pro pros elite elites open medium genre genres volume volumes magazine magazines
publishers publications publication publish published pub issue issues submit submissions submission about
access account accounts activate activities activity editorial editorials build assets route routes people rep
reps agent agencies agency city cities region regions location locations country countries person ad add
address add-work add-photos adm admin administration administrator ads adult advertising affiliate affiliates
ajax all alpha analysis analytics android anon anonymous api app download-app apps archive archives article
articles asct asset atom auth authentication avatar backup balancer-manager banner banners beta billing bin
blog blogs board book bookmark bot bots bug business cache cadastro calendar call calls calls-for-work
calls-for-submissions campaign campaigns cancel captcha career careers cart cgi cgi-bin changelog chat check
checking checkout client cliente clients code codereview comercial comment comments communities community
company compare compras config configuration connect contact contact-us contact_us contactus contest contests
contribute corp create creative creatives artist artists for-creatives css dashboard data db default delete
demo design designer destroy dev devel developer developers diagram diary dict dictionary die dir
direct_messages directory dist doc docs documentation domain download downloads ecommerce edit editor edu
education email employment empty end enterprise entries entry error errors eval event exit explore facebook
facebook-canvas faq favorite favorites feature features feed feedback feeds file files first flash fleet
fleets flog follow followers following forgot form forum forums founder friend friends ftp gadget gadgets game
games get gift gifts gist github graph group groups guest guests help home homepage host hosting hostmaster
hostname howto hpg html http httpd https i iamges icon icons id idea ideas image images imap img index indice
info information inquiry instagram intranet invitations invite ipad iphone irc is it item items java
javascript job jobs join js json jump knowledgebase language languages last ldap-status legal license link
links linux list lists log log-in log-out log_in log_out login logout logs m mac mail mail1 mail2 mail3 mail4
mail5 mailer mailing maintenance manager manual map maps marketing master me media member members message
messages messenger microblog microblogs mine mis mob mobile movie movies mp3 msg msn music musicas mx my mysql
name named nan navi navigation net network new news newsletter nick nickname notes noticias notification
notifications notify ns ns1 ns10 ns2 ns3 ns4 ns5 ns6 ns7 ns8 ns9 null oauth oauth_clients offer offers
official old online openid operator order orders organization organizations org orgs overview owner owners
page pager pages panel password payment perl phone photo photoalbum photos php phpmyadmin phppgadmin
phpredisadmin pic pics ping plan plans plugin plugins policy pop pop3 popular portal post postfix postmaster
posts pr premium press price pricing privacy privacy-policy privacy_policy privacypolicy private product
products profile project projects promo public purpose put python query random ranking read readme recent
recruit recruitment register registration release remove replies report reports repositories repository req
request requests reset roc root rss ruby rule sag sale sales sample samples save school script scripts search
discover secure security self send send-message server server-info server-status service services session
sessions setting settings setup share shop show sign-in sign-up sign_in sign_up signin signout signup site
sitemap sites smartphone smtp soporte source spec special sql src ssh ssl ssladmin ssladministrator
sslwebmaster staff stage staging start stat state static stats status store stores stories style styleguide
stylesheet stylesheets stylist stylists subdomain subscribe subscriptions suporte support svn swf sys sysadmin
sysadministrator system tablet tablets tag talk task tasks team teams tech telnet term terms terms-of-service
terms_of_service termsofservice test test1 test2 test3 teste testing tests theme themes thread threads tmp
todo tool tools top topic topics tos tour translations trends tutorial tux tv twitter undef unfollow
unsubscribe update upload uploads url usage user username users usuario vendas ver version video videos
visitor watch weather web webhook webhooks webmail webmaster website websites welcome widget widgets wiki win
windows word work works workshop ww wws www www1 www2 www3 www4 www5 www6 www7 wwws wwww xfn xml xmpp xpg xxx
yaml year yml you yourdomain yourname yoursite yourusername about-us abuse advertise aes128-ctr aes128-gcm
aes192-ctr aes256-ctr aes256-gcm alert alerts amp asc authorize autoconfig autodiscover billings bookmarks
brand brands broadcasthost buy cas cdn chacha20-poly1305 change channel channels chart clear close cms com
compose cookies copy copyright count crossdomain.xml curve25519-sha256 customer customers customize deals
debug desc diffie-hellman-group-exchange-sha256 diffie-hellman-group14-sha1 disconnect discuss dns dns0 dns1
dns2 dns3 dns4 downvote draft drop ecdh-sha2-nistp256 ecdh-sha2-nistp384 ecdh-sha2-nistp521 events example
exception export extensions false family faqs favicon.ico filter follower fonts forgot-password forgotpassword
forms git go guidelines guides head header hide hmac-sha hmac-sha1 hmac-sha1-etm hmac-sha2-256
hmac-sha2-256-etm hmac-sha2-512 hmac-sha2-512-etm htpasswd humans.txt import insert investors invites invoice
isatap keybase.txt learn licensing limit live load local localdomain localhost locale locales lock
lost-password mail0 mail6 mail7 mail8 mail9 mailer-daemon mailerdaemon marketplace metrics moderator modify
more newsletters next nil no-reply nobody noc none noreply ns0 oauth2 partners passwd pay payments pixel
policies portfolio poweruser preferences previous prod production profiles purchase quota redirect reduce
refund refunds reply request-password reset-password response return returns review reviews robots.txt
rootuser rsa-sha2-2 rsa-sha2-512 rules sdk select shift social sort ssh-rsa statistics styles sudo super
superuser survey sync tags terms-of-use testimonials today training translate trending trial true umac-128
umac-128-etm umac-64 umac-64-etm undefined upgrade usenet uucp var verify view void vote wpad write www-data
zlib
`
    .trim()
    .split(/\s+/),
);

/** Whether a text can be a profile's slug; its characters are not looked at. */
export function isValidProfileSlug(slug: string): boolean {
  return slug.length >= MIN_LENGTH && slug.length <= MAX_LENGTH && !RESERVED.has(slug);
}
