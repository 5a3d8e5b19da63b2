export const authTexts = {
  // the page of visitors
  home: 'Home',
  homeTitle: 'Connect with top photography teams, agencies, and publishers',
  joinTheCommunity: 'Join the community',
  start: 'Start',

  // an invite's way in
  alreadyVerified: 'Already verified',
  confirmYourName: 'Confirm your name',
  declineInvite: 'Decline Invite',
  inviteLinkInvalid: 'It looks like the invite link you opened is no longer valid.',
  inviteMessageContact: 'Connect with me on Pelgra!',
  inviteMessageProfile: 'Claim your profile on Pelgra and connect with me!',
  myNameIsNotHere: 'My name is not here',
  noThisIsNotMe: 'No, this is not me',
  oops: 'Oops!',
  selectYourCredit: 'Select your credit',
  thisIsMeButTheresATypo: 'This is me, but there’s a typo',
  yesThisIsMe: 'Yes, this is me',

  // a member accepts an invite
  acceptInvite: 'Accept Invite',
  reviewComplete: 'Review complete',
  youFollowedBadInviteLink: 'This invite is not for you',
  youFollowedBadInviteLinkDescription:
    '<0>{{senderName}}</0> made this link for somebody else. If you worked together, ask for one of your own.',
  youMightHaveDuplicateProfile: 'Is this your second profile?',
  youMightHaveDuplicateProfileDescription:
    'This invite is for a profile that seems to be yours. Join the two, and all your credits are in one place.',

  // the member's credits on a submission
  creditRequested: 'Credit requested',
  editingNotAllowed: 'Editing not allowed',
  messageSent: 'Message sent',
  nameMustApprove: '{{name}} must approve',
  noCredit: 'No credit',
  notCredited: 'Not credited',
  photosCount: { one: '{{count}} photo', other: '{{count}} photos' },
  request: 'Request',
  youMayRequestCredit: 'You may request credit',

  // after the login
  getNotified: 'Get Notified',
  notificationPrompt: 'Know right away when people message you, love your work, or connect with you.',
  notNow: 'Not Now',
  turnOnNotifications: 'Turn On Notifications',
  welcome: 'Welcome',
  welcomeAddPhotos: 'Feel free to explore. Note that you need to add photos to become a full member.',
  welcomeApproved: "You're ready to explore the Pelgra network and find amazing new opportunities.",
  welcomeInReview:
    "You're ready to explore. Note that new profiles are reviewed to maintain community quality standards.",
  welcomeName: 'Welcome, {{name}}!',
} as const;
