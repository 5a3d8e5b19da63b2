export const onboardingTexts = {
  completeSetup: 'Complete Setup',
  completeYourProfile: 'Complete Your Profile',
  findOutWhy: 'Find Out Why',
  headshot: 'Headshot',
  links: 'Links',
  modelCard: 'Model card',
  nameAndBasicInfo: 'Name and basic info',
  portfolioPhotos: 'Portfolio photos',
  profileAwaitingReview: 'Awaiting Review',
  profileNotApproved: 'Profile Not Approved',
  profileRejectedDescription:
    'Your profile does not meet our guidelines yet. Update it and our team will be happy to look again.',
  profileReviewDescription:
    'Thank you for completing your profile! Our team is looking at it, which takes a day or two.',
  rejectedResubmitConfirm: 'Resubmit',
  rejectedResubmitMessage: 'Please make sure that you have updated your photos and your profile first.',
  rejectedResubmitTitle: 'Resubmit your profile?',
  resubmitForReview: 'Resubmit for Review',
  updateYourProfile: 'Update Your Profile',
} as const;
