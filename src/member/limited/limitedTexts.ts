export const limitedTexts = {
  browsingLimitedMemberDescription: 'Add photos to become a full member and interact with our community',
  limitedMember: 'Limited Member',
  limitedMemberActionDefaultPromptTitle: 'Your profile must be approved first',
  limitedMemberBusinessOwnerDescription:
    'Until you complete your business profile, it won’t be seen by many people, and you won’t be able to send messages as this business.',
  limitedMemberBusinessOwnerTitle: 'Your business profile is incomplete',
  limitedMemberOwnerDescription:
    "Until you complete your profile, you won't be able to send messages or comment.",
  limitedMemberOwnerTitle: 'Your profile is incomplete',
  limitedMemberShareOwnProfilePrompt: 'You can share your profile once it is approved',
  limitedMembershipExplanation:
    'Limited members have not finished their profile yet, or are waiting for its review.\n\nUntil then their interactions are limited, and their work may not be widely circulated.',
  pendingMemberCommentDescription:
    'Comments come from members whose profile was reviewed. That keeps our conversations friendly and helpful.',
  pendingMemberCommentPrompt: 'Complete your profile to comment',
  pendingMemberFollowPrompt: 'Complete your profile to follow members',
  rejectedMemberCommentPrompt: 'Update your profile to comment',
  rejectedMemberCommentReactionPrompt: 'Update your profile to react to comments',
  rejectedMemberFollowPrompt: 'Update your profile to follow members',
  rejectedMemberLoveWorkPrompt: 'Update your profile to love photos',
  rejectedMemberOrgFollowPrompt: 'Update your profile to follow businesses',
  submittedMemberCommentPrompt: 'You can comment once your profile is approved',
  whatsALimitedMember: "What's a limited member?",
  completeSetup: 'Complete Setup',
  findOutWhy: 'Find Out Why',
  profileRejectedDescription:
    'Your profile does not meet our guidelines yet. Update it and our team will be happy to look again.',
  rejectedResubmitConfirm: 'Resubmit',
  rejectedResubmitMessage: 'Please make sure that you have updated your photos and your profile first.',
  rejectedResubmitTitle: 'Resubmit your profile?',
  resubmitForReview: 'Resubmit for Review',
  updateYourProfile: 'Update Your Profile',

  browsingAs: 'Browsing as',
  finishProfile: 'Finish Profile',
  updateProfile: 'Update Profile',
};
