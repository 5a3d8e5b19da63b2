export const onboardingTexts = {
  completeSetup: 'Complete Setup',
  completeYourProfile: 'Complete Your Profile',
  findOutWhy: 'Find Out Why',
  headshot: 'Headshot',
  later: 'Later',
  links: 'Links',
  modelCard: 'Model card',
  nameAndBasicInfo: 'Name and basic info',
  portfolioPhotos: 'Portfolio photos',
  profileAwaitingReview: 'Awaiting Review',
  profileNotApproved: 'Profile Not Approved',
  profileRejectedDescription:
    'Your profile does not meet our guidelines yet. Update it and our team will be happy to look again.',
  profileReviewDescription:
    'Thank you for your profile! Our team is looking at it, which takes a day or two.',
  rejectedResubmitConfirm: 'Resubmit',
  rejectedResubmitMessage: 'Please make sure that you have updated your photos and your profile first.',
  rejectedResubmitTitle: 'Resubmit your profile?',
  resubmitForReview: 'Resubmit for Review',
  updateYourProfile: 'Update Your Profile',

  // once a profile is approved
  addInstagramStory: 'Add to Instagram Story',
  takePhotoAddStory: 'Take a photo and add it to your story',
  takeScreenshotAddStory: 'Take a screenshot and add it to your story',
  unableToShareStory: 'Your story could not be shared. Please try again.',

  // for models whose card is old
  checkupPrompt: "It's time for your\nmodel card checkup",
  checkupPromptHint: 'Get hired by making sure all of your modeling info is up to date',
  continueToCheckup: 'Continue to Checkup',
  skipForNow: 'Skip for Now',

  genderQuestion: 'What is your gender?',
  preferNotToSay: 'Prefer Not to Say',

  // how somebody hires
  asSoonAsPossible: 'As soon as possible',
  budgetQuestion: 'What is your typical budget per project?',
  budgetQuestionShort: 'When hiring, what is your typical budget per project?',
  creativeTypesQuestion: 'What types of creatives do you hire?',
  hireFrequencyQuestion: 'How often do you hire creatives?',
  hireInterestQuestion: 'Are you interested in hiring other creatives?',
  hireNever: 'Never',
  hireOften: 'Often',
  hireOftenMeans: 'Monthly or more',
  hireRarely: 'Rarely',
  hireRarelyMeans: 'Once or twice a year',
  hireSometimes: 'Sometimes',
  hireSometimesMeans: 'Every few months',
  longerOrUnsure: 'Longer / Unsure',
  nextProjectQuestion: 'When do you plan to start your next project?',
  within30Days: 'Within 30 days',
  within6Months: 'Within 6 months',
} as const;
