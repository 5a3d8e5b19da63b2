export const profileTexts = {
  // Cards
  invite: 'Invite',
  unverified: 'Unverified',

  // Masthead
  addProfilePhoto: 'Add a profile photo',
  changeProfilePhoto: 'Change profile photo',
  foundingMember: 'Founding Member',
  foundingMemberDescription: "An early supporter of Pelgra's mission",
  managedByParent: 'This account is managed by {{parentName}}, a parent',
  representedBy: 'Represented by',

  // Counts, and what stands behind them
  followers: 'Followers',
  connection: 'Connection',
  connections: 'Connections',
  lovesLabel: 'Loves',
  collabs: 'Collabs',
  connectionsOnlyPrompt: '{{name}} shares this with their connections. Connect to see it.',
  membersOnlyDescription: 'Only members of Pelgra can see this. Joining is free.',

  andOthers: 'and {{count}} more',

  // Notices
  photosPostedTitle: 'Your photos are posted',
  shareLatestWorkDescription: 'Let people know about your latest work.',
  profileSubmittedForReview: 'Your profile is being reviewed',
  profileReviewTimelinePro: 'The profiles of Pro members are reviewed first.',

  // Staff's items in the menu of a profile
  adminSettings: 'Admin Settings',
  approve: 'Approve',
  muteProfile: 'Mute Profile',
  profileApproved: 'Profile approved',
  profileRejected: 'Profile rejected',
  profileRejectedEmail:
    'Thank you for your interest in Pelgra. We can’t approve your profile as it is now. Here is what we look for, and how to submit again: {{helpUrl}}',
  profileReview: 'Profile Review',
  publisherDashboard: 'Publisher Dashboard',
  reject: 'Reject',
  sendEmailToUser: 'Send an email to the member',
  silentReject: 'Reject silently',
  unmuteProfile: 'Unmute Profile',
  viewMessages: 'View Messages',
  viewNotifications: 'View Notifications',
  viewSubmissions: 'View Submissions',

  // Works
  hot: 'Hot',
  top: 'Top',
  loved: 'Loved',
  postPhotos: 'Post Photos',
  noPublicPhotos: 'No public photos to show',
  noProfileWork: 'No photos to show here',
  inNetworkOnly: 'In-network only',
  membersOnly: 'Members only',
  connectionsOnlyPromptPhotos: 'Connect with {{name}} to see their photos.',
  membersOnlyDescriptionPhotos: 'Join Pelgra to see these photos.',
  joinFree: 'Join for free',
  awaitingResponse: 'Awaiting Response',

  // What the viewer can do about a profile
  editProfile: 'Edit Profile',
  invitationSent: 'Invitation sent',
  invitedYouToConnect: 'Invited you to connect',
  suggestedConnections: 'Suggested Connections',
  youAreBlocked: 'You are blocked',
  youBlockedThem: 'You blocked them',

  // About a person
  contactInfo: 'Contact info',
  contactForInfo: 'Contact for more information',
  joined: 'Joined {{date}}',
  negotiable: 'Negotiable',
  offeredRate: 'Rate: {{rate}}',
  offeredUnpaid: 'Unpaid: {{description}}',
  openToAllCollabs: 'Open to <0>paid</0> + <1>unpaid</1> collabs',
  openToPaidCollabs: 'Open to <0>paid</0> collabs',
  openToUnpaidCollabs: 'Open to <0>unpaid</0> collabs',
  paidProjects: 'Paid Projects',
  perDay: 'per day',
  perHour: 'per hour',
  phone: 'Phone',
  specializingIn: 'Specializing in',
  unpaidCollaborations: 'Unpaid Collaborations',
  website: 'Website',

  // What a member looks for
  currency: 'Currency',
  daily: 'Per day',
  hourly: 'Per hour',
  openToTitle: 'Open to',
  paidProjectsDescription: 'What do you offer, and to whom?',
  unpaidCollaborationDescription: 'What would you like to make together?',

  // Until a profile has photos
  completeIndustryProfile: 'Add photos to complete your industry profile',
  howItWorksAddPhotos: 'Add your photos',
  howItWorksConnections: 'Make career-changing connections',
  howItWorksDirectory: "Get listed in Pelgra's professional directory",
  howItWorksTitle: 'How It Works',

  // The page of a person
  addDigitals: 'Add Digitals',
  addPortfolioPhotos: 'Add Portfolio Photos',
  claimProfile: 'Claim Profile',
  companies: { one: 'Company', other: 'Companies' },
  generatedFromCredits: 'Automatically generated based on credits from {{names}}',
  isThisYou: 'Is this you?',
  knowThem: 'Know them?',
  loveTheirWork: 'Love their work to give them a boost',
  newMemberAwaitingReview: '{{name}} is a New Member Awaiting Review',
  portfolio: 'Portfolio',
  sendInvite: 'Send Invite',
  teamMember: 'Team member',
  unclaimedProfile: 'Unclaimed Profile',

  // An agency's answer to who claims to be represented by it
  addedToYourRoster: '{{name}} added to your roster',
  claimsToBeRepresented: '{{name}} claims to be represented by {{agency}}',
  confirmRepresentation: 'Confirm Representation',
  confirmToAddToRoster: 'Confirm to add them to your roster',
  doNotRepresentThem: 'We do not represent them',
  markedAsNotRepresented: 'Marked {{name}} as not represented',
  someoneClaimedRepresentation: 'Someone claimed that {{name}} is represented by {{agency}}',
  viewRoster: 'View Roster',

  // The page of an organisation
  about: 'About',
  claimThisProfile: 'claim this profile',
  featuredCovers: 'Featured Covers',
  featuredWork: 'Featured Work',
  noPhotos: 'No photos',
  publishedWork: 'Published Work',
  orgBioFiller: '{{name}} is {{specialty}}.',
  orgBioFillerWithCity: '{{name}} is {{specialty}} based in {{city}}.',
  publisherInsights: 'Publisher Insights',
  talent: 'Talent',
  team: 'Team',
  unclaimedInfoOrg: 'If you are the owner of {{orgName}}, you can',
  viewPhoneAndEmail: 'View phone and email',

  noOpenCallsForWork: 'No open calls for work',

  somePhotosAreBeingHiddenDue: "Some photos are being hidden due to Google's sensitive content policy.",
} as const;
