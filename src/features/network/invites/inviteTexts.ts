export const inviteTexts = {
  inviteYourTeam: 'Invite Your Team',
  maybeLater: 'Maybe Later',
  invitePersonToPelgra: 'Invite {{name}} to Pelgra',
  pelgraEmailInviteText: 'Or let us send the invite by email:',
  inviteSent: 'Invite sent',
  inviteNotSent: 'Your invite to {{email}} did not go out.',
  inviteMaybeSent:
    'Your invite to {{email}} may have gone out all the same. Please send it again only if it doesn’t arrive.',
  inviteContactsTitle: 'Invite people you work with',
  olderPhotosHaveUnclaimedCredits: {
    one: 'These photos you posted a while back\nhave 1 unclaimed credit',
    other: 'These photos you posted a while back\nhave {{count}} unclaimed credits',
  },

  verifyYourCreditOnPelgra: 'Verify your credit on Pelgra',
  sharedTimeAgo: 'Shared {{timeAgo}}',
  shareItWithCollab: 'Share it with {{name}}',
  shareItWithYourTeam: 'Share it with your team',

  shareReferralLink: 'Share Referral Link',
  noTeamMembersToInvite: 'No team members to invite',
  shareYourReferralLinkToReach:
    'Share your referral link to reach even more people. Each person that joins increases your influence on the platform.',
  inviteMorePeople: 'Invite More People',
  inviteAgain: 'Invite Again',
  shareThisLinkWithThemEach:
    'Share this link with them. Each person that joins increases your influence on the platform.',
  thePeopleBelowArentOnPelgra: 'The people below aren’t on Pelgra yet',
} as const;
