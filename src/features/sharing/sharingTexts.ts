export const sharingTexts = {
  linkToNameNotSent: 'The link was not sent to {{name}}.',
  logInToShareWithOtherMembers: 'Log in to share with other members',
  noCollabsToSendTo: 'No collaborators to send to yet',
  viewChat: 'View chat',
};
