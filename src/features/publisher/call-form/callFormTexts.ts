export const callFormTexts = {
  // A new call
  addCallForWorkDesc: 'Start with a title. Next you say what you look for, and until when.',
  callTitlePlaceholder: 'Enter title',

  // The whole form
  editCallForWork: 'Edit Call for Work',
  howToMakeYourCallStandOut: 'How to make your call stand out',
  draft: 'Draft',
  draftModeDesc: 'Only your team sees this call. Post it when it is ready.',
  tips: 'Tips',
  saveDraft: 'Save Draft',

  // What keeps a call from being saved or posted
  cannotPostCallForWork: 'This call can’t be posted yet',
  callForWorkCloseDateWarning: 'A call has to open before it closes',
  callForWorkExpectedPublicationDateWarning: 'Publish after the call has closed',
  callForWorkGenreWarning: 'Choose at least one genre',
  callForWorkMinImagesWarning: 'The minimum can’t be above the maximum',
  callForWorkPassedDateWarning: 'This date has passed: choose a later one',
  callForWorkListingOptionWarning: 'Remove the options of this call first: a listing has none',
  missingCallForWorkCoverImage: 'A cover image is missing',
  missingCallForWorkCoverImageDesc:
    'Add one, and then post your call. It is the first thing that people see.',

  // Cover image
  useSinglePhotoWithoutGraphicsOrText: 'Use a single photo, without graphics or text.',

  // Basic info
  basicInfoTitle: 'Basic Info',
  primaryMedium: 'Primary medium',
  digitalCallForWork: 'Digital magazine',
  openDateLabelWithTimezone: 'Opens ({{timezone}})',
  closeDateLabelWithTimezone: 'Closes ({{timezone}})',
  callForWorkCloseDateChangeWarning:
    'This call is out, and people plan with its closing date. Try to give them more time, not less.',
  expectedPublicationLabel: 'Accepted work is published',
  onSpecificDate: 'On a certain date',
  daysAfterAcceptingSubmission: 'Some days after it is accepted',
  expectedPublicationDateChangeWarning: 'Those who have submitted count on the old publication date.',
  reasonForPublicationDateChange: 'Tell them why it changes.',
  expectedPublicationReasonForChangePlaceholder: 'The printer needs another week …',
  expectedPublicationDateRequiredInfo: 'Say when accepted work is published.',
  numDays: '{{numDays}} days',
  visibility: 'Visibility',
  publicCallForWork: 'Public - listed and searchable on Pelgra',
  unlistedCallForWork: 'Private - anyone with a link can view',

  // Genre and theme
  genreAndTheme: 'Genre & Theme',
  callForWorkGenresInfo: 'Choose one or two genres, so that the right people find your call.',
  callForWorkOverTwoGenresWarning: 'Calls with one or two genres receive work that suits them better.',
  themeType: 'Theme',
  openTheme: 'Open theme',
  themedCallForWork: 'Themed',

  // Image requirements
  minImages: 'Fewest images',
  maxImages: 'Most images',
  minMaxImageChangeWarning: 'This also changes the options that follow the image counts of the call.',
  imageSizes: 'Image sizes',
  anySize: 'Any size',
  atLeastPixels: 'At least {{pixels}} pixels on the longer side',
  portraitPrintImageReq: 'Portrait: 8.5 × 11 inches at 300 dpi (2550 × 3300 pixels)',
  landscapePrintImageReq: 'Landscape: 17 × 11 inches at 300 dpi (5100 × 3300 pixels)',
  advancedImageSettings: 'Advanced image settings',
  imageTypes: 'File types',
  imageSizeValidation: 'Proportions of images',
  flexible: 'Flexible',
  flexibleImageRequirements: 'Any, as long as the image is large enough.',
  strict: 'Strict',
  strictImageRequirements: 'Those of the chosen print size.',
  required: 'Required',
  optional: 'optional',

  // Rights and exclusivity
  rightsAndExclusivity: 'Rights & Exclusivity',
  exclusivityRequired: 'Exclusivity required',
  lockEditingOnAccept: 'Lock work once accepted',
  copyrightPolicy: 'Who may submit',
  mustBeCopyrightHolder: 'The copyright holder only',
  mustHavePermissionOfCopyrightHolder: 'Anyone with the copyright holder’s permission',
  holdExclusivityAfterCloseDate: 'Work stays exclusive, from the closing date, for',
  holdExclusivityAfterAcceptDate: 'Work stays exclusive, once accepted, for',
  autoRejectAfter: 'Without a decision, work is rejected after',
  autoRejectChangeWarning: 'Your standard options promise an answer within the same time.',

  // Options
  noActivePricingOptions:
    'This call for work has no active options. Select one of the options below to get started.',

  // What submitters read
  callForWorkGuidelinesPlaceholder: 'What do you look for? What should people know before they submit?',
  responseTemplates: 'Response Templates',
  submissionReceivedLabel: 'Submission received',
  submissionReceivedPlaceholder: 'Say that it has arrived, and what happens next',
  submissionAcceptance: 'Submission accepted',
  submissionAcceptancePlaceholder: 'Share the good news',
  submissionRejection: 'Submission rejected',
  submissionRejectionPlaceholder: 'Say it kindly',
  submissionCancellation: 'Submission canceled',
  submissionCancellationPlaceholder: 'Confirm that it is withdrawn',

  // For staff
  boost: 'Boost',
  adminTags: 'Admin tags',
  commaSeparatedTags: 'Tags, separated by commas',
  adminCaption: 'Admin caption',
  adminCaptionPlaceholder: 'Shown in lists that staff puts together',
  acceptSubmissionsThroughPelgra: 'Accept submissions through Pelgra',
  noListingOnly: 'No, listing only',

  standardSubmission: 'Standard Submission',
  yourSubmissionWillBeReviewedIn: 'Your submission will be reviewed in the order it was received.',
  yourSubmissionWillBePrioritizedAbove: 'Your submission will be prioritized above free submissions.',
} as const;
