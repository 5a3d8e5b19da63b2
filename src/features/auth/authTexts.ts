export const authTexts = {
  // the page of visitors
  home: 'Home',
  start: 'Start',

  // an invite's way in
  yesThisIsMe: 'Yes, this is me',

  // a member accepts an invite
  acceptInvite: 'Accept Invite',
  youFollowedBadInviteLinkDescription:
    '<0>{{senderName}}</0> made this link for somebody else. If you worked together, ask for one of your own.',

  // the member's credits on a submission
  request: 'Request',

  // after the login
  notNow: 'Not Now',
  welcome: 'Welcome',

  loggedOut: 'Logged out',
  loginActivity: 'Login Activity',
  logOutAll: 'Log Out All Devices',
  logOutAllDescription: 'This will log you out of ALL devices, including your current one.',
  unknownLocation: 'Unknown location',
  aboutPelgraFree: "It's free to join, 100% independent, and member-funded.",
  aboutPelgraPurpose:
    "Pelgra is the world's leading platform for connecting photography teams, publishers, agencies, and brands.",

  tryADifferentLoginMethod: 'Try a different login method',
  createAnAccount: 'Create an account',
} as const;
