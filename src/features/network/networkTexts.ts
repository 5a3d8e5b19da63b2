export const networkTexts = {
  follow: 'Follow',
  followed: 'Followed',
  connect: 'Connect',
  accept: 'Accept',
  decline: 'Decline',
  pending: 'Pending',
  connected: 'Connected',
} as const;
