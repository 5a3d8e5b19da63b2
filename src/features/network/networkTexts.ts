export const networkTexts = {
  follow: 'Follow',
  followed: 'Followed',
  connect: 'Connect',
  accept: 'Accept',
  decline: 'Decline',
  pending: 'Pending',
  connected: 'Connected',

  // invites
  joinMeOnPelgra: 'Join me on Pelgra!',
  invitationsToConnect: 'Invitations to Connect',
  /** Its number stands beside it. */
  invitationsThatWait: { one: 'invitation to connect', other: 'invitations to connect' },
  ignored: 'Ignored',

  acceptAll: 'Accept All',
  noInvitations: 'No invitations',
  findPeopleToConnectWith: 'Find People to Connect With',
  stillProcessing: 'Still processing...',
  pleaseWaitAFewMinutesBefore: 'Please wait a few minutes before accepting all requests again.',
  unableToAcceptAllConnectionRequests: 'Unable to accept all connection requests. Please try again.',
  pleaseWaitAFewMinutes: 'Please wait a few minutes',
  youCanOnlyAcceptAllRequests: 'You can only accept all requests every 5 minutes.',
  thisMayTakeAFewMinutes: 'This may take a few minutes.',
  youCollaboratedWithThem: 'You collaborated with them',
  toRemoveThemAsAConnection:
    'To remove them as a connection, credits must be removed from the photos you worked on together.',
  unfollow: 'Unfollow?',
  youCanFollowThemAgainLater: 'You can follow them again later.',
  unfollowLabel: 'Unfollow',
  removeConnection: 'Remove connection?',
  theyWillNotBeNotified: 'They will not be notified.',
  withdrawYourInviteToConnect: 'Withdraw your invite to connect?',
  youCanInviteThemAgainLater: 'You can invite them again later.',
} as const;
