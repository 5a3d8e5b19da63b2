import type { SitePageText } from './helpArticles';

/** What the web site's articles say, by the number that their address begins with. */
export const legalPages: Readonly<Record<string, SitePageText>> = {
  '8hlek6ewi3': {
    title: 'Terms of Service',
    body: `
<p class="lead">Pelgra is a place where people who make pictures find each other, publish and get paid. These terms say what you can expect of us, and what we and everybody else here expect of you. Each part begins with its short version.</p>

<h2>Who can be here</h2>
<p class="short">You are an adult, and you are who you say you are.</p>
<p>You must be 18 or older. One person has one personal profile. If you speak for a magazine, an agency, a brand or a business, you may add a profile for it, provided that it knows and agrees. Keep your password to yourself: what happens under your login counts as yours until you tell us otherwise.</p>

<h2>Your work stays yours</h2>
<p class="short">We show your photos. We don’t own them and we don’t sell them.</p>
<p>By posting a photo or a film you allow us to store it, resize it and show it on Pelgra, and to show it with your name where we tell others about Pelgra. That permission ends when you delete the work, apart from copies that others received from you before, such as a magazine that has published it.</p>
<p>Post only what you may post. You took the picture or have the consent of whoever did, the people in it agreed to be shown, and every person in it was an adult if it is sensitive. Credit your team: the makeup artist’s evening is worth as much as yours.</p>

<h2>How we treat each other</h2>
<p class="short">Be the person you would want on your own set.</p>
<ul>
<li>No harassment, no threats, and no pressure to undress, to meet alone or to work without pay.</li>
<li>No made-up offers, references or credits.</li>
<li>No bulk messages, and no collecting of other members’ details.</li>
<li>Sensitive photos are marked as such. Pornography has no place here.</li>
</ul>
<p>You can block and report anyone from their profile. People read every report.</p>

<h2>Jobs and magazines</h2>
<p class="short">You make your agreements with each other. Read them before you accept.</p>
<p>A job that you accept on Pelgra is an agreement between you and the client: the fee, the date and the use of the pictures are those written in it. We are not a party to it, and not an employer or an agent. A magazine’s call says what it costs to submit, how soon it answers and when it gives money back; the magazine is bound by that.</p>

<h2>What you pay for</h2>
<p class="short">You see the price first. You can stop at any time.</p>
<p>Looking, posting, messaging and applying are free. A paid membership renews itself until you cancel it, and then runs to the end of the time that you have paid for. If something you paid for did not work, write to us within 30 days.</p>

<h2>When something goes wrong</h2>
<p class="short">We tell you what we did and why, and you can answer.</p>
<p>If a photo or a profile breaks these terms, we may hide it, limit it or remove it. Unless the law forbids it we tell you the reason, and somebody who did not decide the first time looks at your appeal. We work to keep Pelgra running, but cannot promise that it never fails: keep your originals. We answer for harm that we cause on purpose or through gross carelessness, and otherwise as far as the law where you live demands.</p>

<h2>Leaving, and changes</h2>
<p class="short">You can go whenever you like.</p>
<p>You can ask for your account to be deleted in the app. When these terms change in a way that matters, we tell you 30 days ahead. If you don’t agree with the new ones, you can leave before they begin.</p>
<p>What we know about you is a matter of its own: read the <a href="/article/5yz8m3b8q5">Privacy Policy</a>.</p>`,
  },
  '5yz8m3b8q5': {
    title: 'Privacy Policy',
    body: `
<p class="lead">You show your work here so that people find you. That takes some knowledge about you, and no more than that. This page says what we know, what for, who else sees it, and how you take it back.</p>

<h2>What you tell us</h2>
<ul>
<li><b>Your profile:</b> name, role, city, links, photos and credits. It is there to be seen; under Settings you choose by whom.</li>
<li><b>Your measurements</b>, if you model and enter them.</li>
<li><b>Your e-mail address and password.</b> Other members don’t see them. The password is stored in a form that we cannot read either.</li>
<li><b>Your messages.</b> They are for those you write to. Our staff read a conversation only when somebody in it reports it, or when the law obliges us.</li>
<li><b>Your contacts</b>, only if you import them, to show you who is here already. You can remove them again.</li>
</ul>

<h2>What we notice</h2>
<p>Which pages you open and what you love, to choose what we show you. Your device, the version of the app and your rough location from its network address, to keep strangers out of your account and to repair what breaks. The app does not ask for your precise position.</p>

<h2>Who else sees it</h2>
<ul>
<li>Other members see what your privacy settings allow. Search engines see your profile unless you switch that off.</li>
<li>Clients and magazines see what you send them with an application or a submission.</li>
<li>Companies that work for us, such as those that store photos, deliver mail or handle payments, see what they need for that and may use it for nothing else. Card numbers never reach our own machines.</li>
</ul>
<p>We do not sell what we know about you. Nobody can pay us for it.</p>

<h2>How long we keep it</h2>
<p>As long as you have an account. Once it is deleted, your profile, photos and messages leave our machines within 30 days and our safety copies within 90. Invoices stay for as long as tax law demands. Reports of serious harm stay for as long as somebody may need them.</p>

<h2>What you can do</h2>
<ul>
<li>See and correct your details under Settings.</li>
<li>Choose which mails and notifications reach you.</li>
<li>Ask us for a copy of everything we have about you. You get it within 30 days, free of charge.</li>
<li>Object to a use, or ask us to delete your account and what belongs to it.</li>
<li>Complain to the data protection authority where you live. We would be glad of the chance to put it right first.</li>
</ul>
<p>For all of this write to us under “Contact Pelgra” in the menu. A person answers.</p>

<h2>Changes</h2>
<p>If we ever want to know more, or use it for something else, we tell you 30 days before, and ask where your consent is needed. The rest of what we promise each other stands in the <a href="/article/8hlek6ewi3">Terms of Service</a>.</p>`,
  },
};
