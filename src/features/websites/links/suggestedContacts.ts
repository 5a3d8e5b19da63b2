/** Where else a member may be found, by the name in their contact info: a page of links can begin with it. */
export const SUGGESTED_CONTACTS = [
  ['instagram', 'myInstagram'],
  ['facebook', 'myFacebook'],
  ['twitter', 'myTwitter'],
  ['tiktok', 'myTikTok'],
  ['youtube', 'myYouTube'],
  ['tumbler', 'myTumblr'],
  ['pinterest', 'myPinterest'],
] as const;
