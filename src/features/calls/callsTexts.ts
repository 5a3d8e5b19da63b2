export const callsTexts = {
  // Calls
  addCallForWork: 'Add a Call for Work',
  callForWork: 'Call for Work',
  callsForWork: 'Calls for Work',
  callsForWorkCount: { one: '1 Call for Work', other: '{{count}} Calls for Work' },
  closed: 'Closed',
  closesDate: 'Closes {{date}}',
  noDeadline: 'No deadline',
  noOpenCallsForWork: 'No open calls for work',
  plusMoreCalls: '+{{count}} more',
  promoted: 'Promoted',
  submissionsAcceptedOnlyOnPelgra: 'Submissions accepted only on Pelgra',

  // How submitting works
  howToGetPublished: 'How to get published',
  newToSubmissions: 'New to submissions?',
  poweredByPelgra: 'Powered by Pelgra',
  seeHowItWorks: 'See how it works',

  // How large and how engaged a publisher's audience is
  aboutSocialScore: 'About the social score',
  engagement: 'Engagement',
  likesPerPost: 'Likes per post',
  socialScore: 'Social score',
  socialScoreDescription:
    'The social score goes from 1 to 5. It says how many people a publisher reaches on Instagram, and how many of them like what they see. A small magazine with readers who care can score higher than a large one.',
} as const;
