/** What the steps from the payment on say. A job post is in English, and so is the way to it. */
export const postJobFormWords = {
  yes: 'Yes',
  no: 'No',
  gotIt: 'Got It',
  saveForLater: 'Save for Later',

  // Payment
  scoutingPaymentTitle: 'Does your business actively seek paid work for its talent?',
  paymentTitle: 'What is the compensation for your project?',
  paid: 'Paid',
  unpaid: 'Unpaid',
  paidIsBoosted: 'Paid work gets boosted on Pelgra',
  paymentIsYours: 'Payment is your responsibility',
  paymentIsYoursText:
    'Pelgra does not handle payment. We will help you negotiate rates, but sending payment after the job is done is up to you.',
  budgetTitle: "What's your budget?",
  budgetSubtitle: 'This is a starting point. You can negotiate a different rate for each applicant.',
  amountIsFaster: 'Entering an amount up front gets you qualified candidates faster',
  feesTitle: 'Does your business\ncharge fees other than commissions?',
  feesSubtitle: 'For example, application fees, membership fees, or other charges',
  feeDescriptionTitle: 'What are the fees?',
  feeDescriptionSubtitle: 'Please describe any fees your business charges other than commissions',
  feeDescriptionPlaceholder: 'Enter a description of the fees',

  // Timeline and sensitive content
  urgentHours: '24-48 hours',
  scoutingSensitiveTitle:
    'Does your business ever work on projects that involve nudity or sensitive content?',
  sensitiveTitle: 'Does your project involve nudity or sensitive content?',
  sensitiveIsScreened:
    'Projects involving nudity or sensitive content are subject to additional screening and may receive limited circulation.',
  learnMoreOnSensitive: 'Learn more',
  importantNote: 'Important Note',

  // Looks
  genderTitle: 'What gender model?',
  noGenderPreference: 'No preference',
  looksTitle: 'Any other look preferences?',
  looksSubtitle: 'This helps us match you with the right people',
  noLooks: 'No Preferences, Continue',
  gender: 'Gender',
  height: 'Height',
  age: 'Age',
  skinTone: 'Skin tone',
  eyeColor: 'Eye color',
  hairColor: 'Hair color',
  otherLooks: 'Other',
  minAge: 'Min age',
  maxAge: 'Max age',
  otherLooksPlaceholder: 'Describe any other traits',

  // Genres and description
  scoutingGenresTitle: 'What genres does your business work in?',
  genresTitle: 'What genres does your project fall under?',
  chooseGenres: 'Choose genres',
  scoutingDescriptionTitle: 'Tell us more about\nthis opportunity',
  descriptionTitle: 'Tell us more about\nyour project',
  scoutingDescriptionPlaceholder: 'Describe your business and the opportunity in detail',
  descriptionPlaceholder: 'Describe your project in detail',
  detailsToInclude: 'Include details like:',
  detailsToIncludeList:
    '· Project concept\n· Specific expectations or requirements\n· Schedule and location\n· Payment terms',
  howToDescribe: 'How to Write a Great Project Description',
  unableToSaveStep: 'An error occurred while saving your post. Please try again.',

  // The whole post on one page
  editTitle: 'Edit Job Post',
  continueToReview: 'Continue to Review',
  update: 'Update',
  seeking: 'Seeking',
  jobType: 'For',
  chooseJobType: 'Choose a type of job',
  howMany: 'How many are you looking for?',
  one: 'Just one',
  many: 'More than one',
  experienceLevel: 'Experience level',
  location: 'Location',
  radius: 'Prefer candidates within',
  compensation: 'Compensation',
  scoutingCompensation: 'Paid work saught for talent',
  budget: 'Budget',
  amount: 'Amount',
  scoutingFees: 'Fees charged to talent',
  scoutingFeesPlaceholder: 'Enter fee description',
  timeline: 'Timeline',
  sensitive: 'Nudity or sensitive content',
  preferences: 'Preferences',
  genres: 'Genres',
  description: 'Description',
  enterDescription: 'Enter a description',
  confirmUpdate: 'Confirm Update',
  notes: {
    payment: {
      title: 'Compensation Note',
      message:
        'Changing the compensation on your job post does not affect existing applications.\n\nPlease make sure to communicate with existing applicants if your requirements have changed.',
    },
    timeline: {
      title: 'Timeline Note',
      message:
        'Changing the timeline on your job post does not affect existing deadlines.\n\nYou can create a new post if you need to change deadlines for new applicants.',
    },
  },
  missing: {
    location: { title: 'Location required', message: 'Please enter a location for your job post' },
    description: { title: 'Description required', message: 'Please enter a description for your job post' },
    amount: { title: 'Amount required', message: 'Please enter an amount for your job post' },
  },
  unableToSubmitForm: 'An error occurred while submitting the form. Please try again.',

  // Review
  reviewTitle: 'Review your job post',
  detail: 'Detail',
  editPost: 'Edit post',
  schedulePost: 'Schedule Post',
  postJob: 'Post Job',
  agreeAndPost: 'Agree and Post',
  unableToPost: 'Unable to post job. Please try again.',
  posted: 'Job posted',
  nextTitle: 'What happens next',
  weFindCandidates: 'We help you find candidates',
  candidatesApply: 'Candidates apply to your post',
  youSendOffers: 'You send offers to your top picks',
} as const;
