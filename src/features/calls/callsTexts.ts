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

  // What calls are looked for
  anyMedium: 'Any Medium',
  bestSocialScore: 'Best Social Score',
  closingSoon: 'Closing Soon',
  freeToSubmit: 'Free to Submit',
  proOnly: 'PRO only',
  proOnlyComponent: '<0>PRO</0> only',
  searchCallsForWork: 'Search Calls for Work',
  selectAMedium: 'Select a medium',

  // Publishers by level and kind
  basicPublishers: 'More Publishers',
  elitePublishers: 'Elite Publishers',
  newToPelgra: 'New to Pelgra',
  notablePublishers: 'Notable Publishers',
  offPlatformPublishers: 'Off-Platform Publishers',
  popularPublishers: 'Popular Publishers',
  premiumPublishers: 'Premium Publishers',

  // Where calls and publishers are put forward
  bestInDesign: 'Best in Design',
  bestInDesignDescription: 'Magazines that exhibit design excellence',
  freeProPriorityReview: '<0>Free</0> with an answer in 48 hours',
  genreDescription: 'Publishers accepting work for {{genre}}',
  joinedAgo: 'Joined {{age}}',
  newToPelgraDescription: 'Publishers who have just arrived and look for their first stories',
  notablePublishersDescription: 'Publishers known for what they print and whom they discover',
  onlyOnPelgra: 'Only on Pelgra',
  onlyOnPelgraDescription: 'Calls for work you can find exclusively on Pelgra',
  popularPublishersDescription: 'Publishers proven to attract a high caliber of talent',
  proCallsForWorkDescription: 'Spend less time waiting for a decision',
  publishersByCover: 'Publishers by Cover',
  socialScoreSectionDescription: 'Get your work in front of more people',
  socialScoreSectionTitle: 'Great Instagram Engagement',
  sponsored: 'Sponsored',
  suggestedForYou: 'Suggested for you',
  viewAll: 'View all',

  // What was found
  acceptingWork: 'Accepting Work for {{genre}}',
  alsoAcceptingWork: 'Also Accepting {{genre}} Work',
  resultsFor: 'Results for {{search}}',
  specializingInGenre: 'Specializing in {{genre}}',
  viewCallsForWork: 'View Calls for Work',

  // The Get Published tab
  exploreAllOpportunities: 'Explore All Opportunities',
  getPublished: 'Get Published',
  noSubmissionsYet: 'You have not submitted anything yet',
  openCalls: 'Open Calls',
  saved: 'Saved',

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
