export const addBusinessTexts = {
  businessApprovedOnly: 'Business profiles are only available to approved members',
  createBusinessProfile: 'Create a profile for your business',
  createBusinessProfileHint: 'Grow your impact and get access\nto exclusive benefits',
  unableToAddBusiness: 'Unable to add new business profile. Please try again.',
  unableToUpdateBusiness: 'Unable to update business profile. Please try again.',
  yourBusiness: 'your business',

  businessTypeQuestion: 'What type of business?',
  kindAgency: 'Agency',
  kindAgencyMeans: 'Modeling, talent, PR, and others',
  kindBrand: 'Brand',
  kindBrandMeans: 'Fashion, cosmetics, other products',
  kindPublisher: 'Publisher',
  kindPublisherMeans: 'Magazines, websites, media outlets',
  kindPhotography: 'Photography',
  kindPhotographyMeans: 'Studios, collectives, and others',
  kindOther: 'Other Business',
  kindOtherMeans: 'Showroom, events, etc.',

  typeOfBusinessQuestion: 'What type of {{type}}?',
  somethingElseQuestion: 'Something else?',
  businessGoalsQuestion: 'What are your goals\nfor your business?',

  agencyNameQuestion: 'What is the name of\nyour agency?',
  brandNameQuestion: 'What is the name of\nyour brand?',
  businessNameQuestion: 'What is the name of\nyour business?',
  publicationNameQuestion: 'What is the name of\nyour publication?',
  publicationNameHint: 'This can be a magazine, website, social media account, or other outlet.',
  enterAgencyName: 'Enter agency name',
  enterBrandName: 'Enter brand name',
  enterBusinessName: 'Enter business name',
  enterPublicationName: 'Enter publication name',

  repTitleQuestion: 'What is your title at {{name}}?',
  headquartersQuestion: 'Where is {{name}} headquartered?',

  businessApproved: '{{type}} profile approved!',
  businessApprovedHint: 'Your business profile is now live and discoverable by the community.',
  businessSubmitted: '{{type}} profile submitted\nfor review',
  businessSubmittedHint: 'All new business profiles are reviewed to maintain community quality standards.',
  businessUnfinished: 'Your {{type}} profile is\nalmost ready',
  businessUnfinishedHint: 'You must complete the checklist on your profile before it can be approved.',

  addLogoFor: 'Add a logo for {{name}}',
  addLogoHint: 'A logo is crucial for establishing your brand and visual identity on Pelgra',

  legacyBusinessTitle: 'You are currently using a legacy business profile',
  legacyBusinessQuestion: 'Would you like to convert it?',
  legacyBusinessMeans:
    'After converting, you will have two profiles: one for your business, and one for yourself. Most of your data, such as photos and followers, will be transferred to your new business profile.',
  convertMyProfile: 'Yes, Convert My Profile',
  convertLater: 'No Thanks, Maybe Later',
  conversionRequested: 'Request to convert your profile submitted',
  conversionRequestedHint:
    'Requests are typically processed within 1-2 business days. We will notify you when your profile has been converted.',
  backToProfile: 'Back to Profile',
} as const;
