export const profileTexts = {
  // Cards
  invite: 'Invite',
  profileRemoved: 'Profile removed',
  profileRemovedDescription: 'This profile was deleted and can no longer be viewed.',
  profileUnavailable: 'Profile unavailable',
  profileUnavailableDescription: 'This profile can’t be viewed at the moment.',
  unverified: 'Unverified',

  // Masthead
  addProfilePhoto: 'Add a profile photo',
  changeProfilePhoto: 'Change profile photo',
  foundingMember: 'Founding Member',
  managedByParent: 'This account is managed by {{parentName}}, a parent',

  // Counts, and what stands behind them
  followers: 'Followers',
  connection: 'Connection',
  connections: 'Connections',
  lovesLabel: 'Loves',
  collabs: 'Collabs',
  connectionsOnlyPrompt: '{{name}} shares this with their connections. Connect to see it.',
  membersOnlyDescription: 'Only members of Pelgra can see this. Joining is free.',

  andOthers: 'and {{count}} more',
  connectToView: 'Connect with {{name}} to view',
  noCollaborationsYet: 'No collaborations yet',
  signUpOrLogInToView: 'Sign up or log in to view',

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
    'Thank you for your interest in Pelgra. We can’t approve your profile as it is now. What we look for, and how to submit it again, stands here: {{helpUrl}}',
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
  noPublicPhotos: 'No public photos yet',
  noProfileWork: 'No photos here yet',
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
  paidProjects: 'Paid projects',
  perDay: 'per day',
  perHour: 'per hour',
  phone: 'Phone',
  specializingIn: 'Specializing in',
  unpaidCollaborations: 'Unpaid collaborations',
  website: 'Website',

  // The page of a person
  addDigitals: 'Add Digitals',
  addPortfolioPhotos: 'Add Portfolio Photos',
  claimProfile: 'Claim Profile',
  companies: { one: 'Company', other: 'Companies' },
  isThisYou: 'Is this you?',
  knowThem: 'Know them?',
  portfolio: 'Portfolio',
  sendInvite: 'Send Invite',
  teamMember: 'Team member',
  unclaimedProfile: 'Unclaimed Profile',

  // The page of an organisation
  about: 'About',
  claimThisProfile: 'claim this profile',
  featuredCovers: 'Featured Covers',
  featuredWork: 'Featured Work',
  noPhotos: 'No photos',
  publishedWork: 'Published Work',
  publisherInsights: 'Publisher Insights',
  talent: 'Talent',
  team: 'Team',
  unclaimedInfoOrg: 'If you are the owner of {{orgName}}, you can',
  viewPhoneAndEmail: 'View phone and email',
} as const;
