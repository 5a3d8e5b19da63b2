export const callsTexts = {
  // Calls
  addCallForWork: 'Add a Call for Work',
  callForWork: 'Call for Work',
  callsForWork: 'Calls for Work',
  callsForWorkCount: { one: '1 Call for Work', other: '{{count}} Calls for Work' },
  closed: 'Closed',
  closesDate: 'Closes {{date}}',
  noDeadline: 'No deadline',
  plusMoreCalls: '+{{count}} more',
  scoreOfFive: '{{score}} of 5',
  submissionsAcceptedOnlyOnPelgra: 'Submissions accepted only on Pelgra',

  // Where calls and publishers are put forward
  newToPelgra: 'New to Pelgra',
  sponsored: 'Sponsored',
  viewAll: 'View all',

  // The Get Published tab
  exploreAllOpportunities: 'Explore All Opportunities',
  getPublished: 'Get Published',
  saved: 'Saved',

  // How submitting works
  howToGetPublished: 'How to get published',
  newToSubmissions: 'New to submissions?',
  poweredByPelgra: 'Powered by Pelgra',
  seeHowItWorks: 'See how it works',

  // A call's own page
  free: 'Free',
  guidelines: 'Guidelines',
  quickEdit: 'Quick Edit',
  resume: 'Resume',
  startSubmission: 'Start Submission',
  unableToStartSubmission: 'We couldn’t start your submission. Please try again.',
  viewProfile: 'View Profile',

  // What a call asks for
  dates: 'Dates',
  imageRequirements: 'Image Requirements',

  // Its dates
  days: { one: '{{daysCount}} day {{daysQualifier}}', other: '{{daysCount}} days {{daysQualifier}}' },
  deadline: 'Deadline',

  // Its images
  atLeastXImages: 'At least {{minImages}} {{images}}',
  colorProfile: 'color profile',
  copyrightOwnerOnly: 'Only the copyright owner may submit',
  dpi: 'dpi',
  format: 'format',
  image: 'image',
  images: 'images',
  in: 'in',
  landscape: 'Landscape',
  minHeight: 'Minimum height',
  minWidth: 'Minimum width',
  or: 'or',
  px: 'px',
  unknownUnit: 'Unknown unit: {{unit}}',
  unknownWidthHeightConfig: 'Unknown image size: {{config}}',
  upToMaxImages: 'Up to {{maxImages}} images',

  // How large and how engaged a publisher's audience is
  aboutSocialScore: 'About the social score',
  engagement: 'Engagement',
  likesPerPost: 'Likes per post',
  socialScore: 'Social score',
  socialScoreDescription:
    'The social score goes from 1 to 5. It says how many people a publisher reaches on Instagram, and how many of them like what they see. A small magazine with readers who care can score higher than a large one.',

  aboutAcceptanceRate: 'About the acceptance rate',
  aboutSubmissionVolume: 'About the submission volume',
  acceptanceRate: 'Acceptance rate',
  acceptanceRateDescription:
    'The acceptance rate says how many of the submissions that got an answer were accepted. A low rate is no bad sign: it tells of a publisher that many people want to be in.',
  acceptanceStatsBasedOn: 'Based on the submissions of the last {{days}} days.',
  bottomPercent: 'bottom {{percent}}%',
  chances: 'Your chances',
  highlySelective: 'Highly selective',
  moderatelySelective: 'Moderately selective',
  notApplicable: 'N/A',
  notSelective: 'Open to most',
  overall: 'Overall',
  percentSubmissionsAcceptedCategory:
    'Percent of the submissions to this call that are accepted: {{percent}}',
  percentSubmissionsAcceptedPublisher:
    'Percent of the submissions to this publisher that are accepted: {{percent}}',
  selective: 'Selective',
  submissionVolume: 'Submission volume',
  submissionVolumeDescription:
    'The submission volume compares how many submissions publishers receive. Where many people submit, an answer can take longer.',
  submissionVolumePercentDescription: '{{orgName}} is in the {{percent}} of all publishers',
  submissionVolumePercentileDescription:
    '{{orgName}} receives more submissions than {{percentile}}% of all publishers',
  submissionVolumeStatsBasedOn: 'Based on the submissions of the last {{days}} days.',
  thisCall: 'This call',
  topPercent: 'top {{percent}}%',
  startSubmissionAs: 'Start submission as',
  submissionRestricted: 'Submission Restricted',
  callForWorkClosedDescription: 'Find another opportunity from this publisher or hundreds of others.',
  submissionBlocked: 'Submission not possible',
  youAreBlockedFromSubmittingDescription:
    'This publisher takes no submissions from {{name}}. Hundreds of others are looking for work.',
  orgNotAcceptingSubmissions: 'This publisher is not currently accepting submissions',
  orgNotAcceptingSubmissionsDescription: 'Find another opportunity from hundreds of other publishers.',
  changeOptionLater: 'You can change this until you submit',
  priorityResponse: 'Priority response',
  standardResponse: 'Standard response',
  noImages: 'No images',
  nOrMoreImages: '{{numImages}} or more images',
  includedIfAccepted: 'Included if accepted',
  refundPolicyNotConfirmed: 'The refund policy is not confirmed yet',
  providedByPelgra: 'Provided by Pelgra',
} as const;
