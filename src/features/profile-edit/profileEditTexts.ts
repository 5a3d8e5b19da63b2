export const profileEditTexts = {
  // The picture by which people know a member
  changePhoto: 'Change Photo',
  choosePhoto: 'Choose Photo',
  crop: 'Crop',
  cropHeadshot: 'Choose the part that shows',
  removeHeadshot: 'Remove',
  removeImage: 'Remove {{imageType}}?',
  removeImageMessage: 'Your {{imageType}} will no longer show on your profile.',

  // What a member is open to
  contactForCollabPreferences: 'Contact for collab preferences',
  experience: 'Experience',
  hiringPreferences: 'Hiring Preferences',
  updatePreferences: 'Update',

  // Who a member is
  addBio: 'Add Bio',
  addLinks: 'Add Links',
  basicInfo: 'Basic Info',
  bio: 'Bio',
  businessName: 'Business Name',
  businessNameDescription: 'Business name, if different from your full name',
  contactName: 'Contact Name',
  contactNameDescription: 'Full name of the main contact person for this business',
  contactNamePlaceholder: 'Full name',
  fullNamePlaceholder: 'First and last name',
  linkCount: { one: '{{count}} link', other: '{{count}} links' },
  name: 'Name',
  primaryRole: 'Primary Role',
  profileBioPlaceholder: 'What do you do, and what is special about your work?',
  publicEmail: 'Public email',
  publicPhone: 'Public phone number',
  taglineOptional: 'Tagline (optional)',
  taglinePlaceholder: 'A slogan or short description',
  websiteWillNotShowInProfile: 'The website you entered will not be shown on your Pelgra profile.',

  // The page of a profile
  addButton: 'Add Button',
  createWebsite: 'Create Website',
  portfolioWebsite: 'Portfolio Website',
  profileButton: 'Profile Button',
  websiteEnabled: 'Enabled',

  // A model's card
  addGender: 'Add Gender',
  addMeasurements: 'Add Measurements',
  addVideo: 'Add Video',
  digitalCount: { one: '{{count}} digital', other: '{{count}} digitals' },

  // Who may see a profile
  allow: 'Allow',
  allowSearchEngines: 'Allow search engines to link to my profile',
  connectionsOnlyPrivacyDescription: 'Only people you are connected with can see your profile and portfolio.',
  disallowSearchEngines: 'Don’t allow it',
  dontAllow: "Don't Allow",
  membersOnlyPrivacyDescription: 'Only people with an account on Pelgra can see your profile and portfolio.',
  privacy: 'Privacy',
  profilePrivacy: 'Profile Privacy',
  public: 'Public',
  publicPrivacyDescription: 'Everyone can see your profile and portfolio, with or without an account.',
  searchEngineLinks: 'Search Engine Links',
  searchEngineLinksDescription:
    'It can take search engines a few weeks to notice a change. Only public profiles are ever linked.',

  // What a profile wants from the network
  acceptPhotographySubmissions: 'Accept photography submissions',
  addGoals: 'Add goals',
  connectWithStylistsAndShowrooms: 'Connect with stylists and showrooms',
  enhanceAgencyBrandReputation: 'Enhance our agency’s reputation',
  findNewClients: 'Find new clients',
  findTeamsForMyClients: 'Find teams for my clients',
  findTeamsToShootContent: 'Find teams to shoot content',
  getHeadshots: 'Get headshots',
  getMyClientsPublished: 'Get my clients published',
  getPitchesFromAgencies: 'Get pitches from agencies',
  getTalentPublished: 'Get our talent published',
  goalCount: { one: '{{count}} goal', other: '{{count}} goals' },
  goals: 'Goals',
  increaseExposureForMyBrand: 'Increase exposure for my brand',
  scoutTalent: 'Scout talent',
  secureBookingsForTalent: 'Secure bookings for our talent',
  workWithBrands: 'Work with brands',
  workWithModelingAgencies: 'Work with modeling agencies',
  workWithPRAgencies: 'Work with PR agencies',

  notableChecklist: 'Notable Checklist',

  addAgency: 'Add Agency',
  isOpenTo: '{{name}} is open to',
  paidProjectsRate: 'Rate: {{rate}}',
  rateAmountPlaceholder: 'Amount',
  yourRate: 'Your rate',
  usernameDescription:
    'This will be used for your Pelgra profile and your Pelgra website, if you choose to create one.',

  completeTheItemsBelowToBe: 'Complete the items below to be eligible for the',
  notableBadge: 'Notable badge',
  connectYourInstagram: 'Connect Your Instagram',
  addHeadshot: 'Add Headshot',
  checklistComplete: 'Checklist Complete',
  yourProfileIsNowEligibleFor:
    "Your profile is now eligible for the Notable badge. We'll review your profile and be in touch shortly.",
  getHired: 'Get Hired',
  tellUsWhatYoureLookingFor:
    "Tell us what you're looking for so we can match you with the best opportunities.",
  setYourPreferences: 'Set Your Preferences',
};
