export const websiteShareTexts = {
  websiteLaunched: 'Website launched',
  growthTipAddLinkEverywhere: 'Grow your audience: add your link everywhere',
  shareYourWebsite: 'Share your website',
  shareYourBioLink: 'Share your bio link',
  addLinkToSocials: 'Add your link to your social profiles',
  shareElsewhere: 'Share elsewhere',
  goToMySite: 'Go to My {{site}}',
  tiktok: 'TikTok',
  youtube: 'YouTube',
} as const;
