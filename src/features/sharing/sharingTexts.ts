export const sharingTexts = {
  logInToShareWithOtherMembers: 'Log in to share with other members',
  noCollabsToSendTo: 'No collaborators to send to yet',
  viewChat: 'View chat',
};
