/** The questions to a new member. */
export const finishProfileTexts = {
  accountTypeQuestion: 'Choose your account type',
  addBusinessLater: 'You can always add a business profile later',
  businessMeans: 'Agencies, brands, publishers, and\nothers',
  finishYourProfile: 'Finish your profile',
  individualCreative: 'Individual Creative',
  individualCreativeMeans: 'Photographers, models, and\nother artists',
  unableToUpdateAccountType: 'Unable to update account type. Please try again.',

  emailGivenBy: 'This is what {{provider}} gave us',
  placeholderEmail: 'Email',
  preferredEmailQuestion: 'Is this your preferred email?',
  unableToUpdateEmail: 'Unable to update email. Please try again.',

  businessOnlyMessage: 'You can add a business profile once your own profile is ready.',
  businessOnlyType: 'Only for businesses',
  specialtyHint: 'No pressure. Change this anytime.',
  specialtyQuestion: 'What type of creative?',

  experienceQuestion: "What's your experience level as a {{specialty}}?",
  justStarting: 'Just starting',
  justStartingMeans: 'Less than 1 year',
  someExperience: 'Some experience',
  someExperienceMeans: '1-5 years',
  veryExperienced: 'Very experienced',
  veryExperiencedMeans: '5+ years',

  buildPortfolio: 'Build a portfolio',
  findAnAgency: 'Find an agency',
  findPeopleToWorkWith: 'Find people to work with',
  getHiredForJobs: 'Get hired for jobs',
  getInspiredByOthersWork: "Get inspired by others' work",
  getPublishedRegularCase: 'Get published',
  goalsQuestion: 'What are your goals?',
  otherGoalsQuestion: 'What other goals do you have?',
  skip: 'Skip',
  somethingElse: 'Something else',

  profileTitle: "Let's create your Pelgra profile",
  profileTitleHint: 'Look your best to over {{count}} industry peers,\nbrands, and publishers',

  addBusinessName: "I'd like to add my business name",
  businessNameNote: 'Note: we still need your personal name, too',
  businessNamePlaceholder: 'Business name',
  nameHint: 'Use your real name. It helps people find you and builds trust.',
  nameQuestion: "What's your full name?",
  unableToUpdateName: 'Unable to update name. Please try again.',

  cityHint: 'Knowing your city will help us connect you\nwith your local network',
  cityQuestion: "What's your primary city?",
  unableToUpdateCity: 'Unable to update city. Please try again.',
  whereYoureLocated: "Where you're located",

  instagramUsername: 'Instagram username',
  linksHint: 'Make sure you get credited properly',
  linksQuestion: 'Enter your Instagram\nand website',
  unableToUpdateLinks: 'Unable to update links. Please try again.',
  websiteUrlOptional: 'Website (optional)',

  ageQuestion: 'How old are you?',
  over18: 'I am 18 or older',
  unableToUpdateAge: 'Unable to update your age. Please try again.',
  under18: 'I am under 18',

  agencyQuestion: 'Are you represented by an agency?',
  notRepresented: "I'm not represented",
  unableToRemoveAgency: 'The agency could not be removed. Please try again.',

  // what fills the first feed
  buildNetworkTitle: "Let's start building your network",
  chooseGenresToFollow: 'Choose genres to follow',
  followGenresHintBusiness: 'This helps us connect your business with\nthe right people and work',
  loveWorksHint: 'Support fellow artists',
  loveWorksTitle: 'Love 5 photos that inspire you',
} as const;
