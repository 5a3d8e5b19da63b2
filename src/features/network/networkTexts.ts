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
} as const;
