export const onboardingTexts = {
  completeYourProfile: 'Complete Your Profile',
  headshot: 'Headshot',
  later: 'Later',
  links: 'Links',
  modelCard: 'Model card',
  nameAndBasicInfo: 'Name and basic info',
  portfolioPhotos: 'Portfolio photos',
  profileAwaitingReview: 'Awaiting Review',
  profileNotApproved: 'Profile Not Approved',
  profileReviewDescription:
    'Thank you for your profile! Our team is looking at it, which takes a day or two.',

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

  addIntroVideo: 'Add an intro video',
  addWalkVideo: 'Add a walk video',
  checkupForJob: 'Fill out your model card',
  checkupForJobHint: 'Clients expect to see up-to-date info',
  checkupHint: 'Get hired by keeping your info up to date',
  checkupTitle: 'Model Card Checkup',
  finishLater: 'Finish Later',
  looksGood: 'Looks Good',
  walkVideoHint: 'Show how you move and carry yourself',
} as const;
