export const inviteTexts = {
  inviteYourTeam: 'Invite Your Team',
  maybeLater: 'Maybe Later',
  invitePersonToPelgra: 'Invite {{name}} to Pelgra',
  pelgraEmailInviteText: 'Or let us send the invite by email:',
  inviteSent: 'Invite sent',
  inviteNotSent: 'Your invite to {{email}} did not go out.',
  inviteContactsTitle: 'Invite people you work with',
} as const;
