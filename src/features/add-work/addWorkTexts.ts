export const addWorkTexts = {
  // a photo and what is said about it
  caption: 'Caption',
  enterWardrobeCredits: 'Enter wardrobe credits',
  genresAndKeywords: 'Genres & Keywords',
  saySomethingAboutThisPhoto: 'Say something about this photo',
  unableToSaveField: '{{field}} could not be saved. Please try again.',
  uploadedPercent: '{{percent}}% uploaded',

  // how far a photo has come
  photoChecking: 'Checking...',
  photoQueued: 'Next in line',
  photoSaved: 'Uploaded',
  photoSaving: 'Saving...',
  photoWaiting: 'Waiting for a connection',

  // why the service takes a photo for sensitive
  nudity: 'Nudity',
  partial_nudity: 'Partial nudity',
  suggestive: 'Suggestive content',
  violence: 'Violence',

  // a photo that can't be edited
  becauseItBelongsToSubmission: 'because it belongs to <0>a submission</0>.',
  editingIsLockedBy: 'Editing is locked by',
  youCanPostButNotChange: 'You can post this photo, but not change it.',
  youCanPostButNotEditLockedBy: 'You can post this photo, but not edit it. It is locked by',
  youCanSubmitButNotChange: 'You can submit this photo, but not change it.',
  youCanSubmitButNotEditLockedBy: 'You can submit this photo, but not edit it. It is locked by',

  // a photo that could not be added
  'addWorkError.addSelfCreditFailed': 'We could not add your credit.',
  'addWorkError.addedByOther': 'This photo is on Pelgra already. Somebody else added it.',
  'addWorkError.alreadyAdded': 'You have added this photo already.',
  'addWorkError.alreadyInPortfolio': 'This photo is in the portfolio already.',
  'addWorkError.canEditNoCredit': 'This photo is on Pelgra already, without a credit for this profile.',
  'addWorkError.creditedCannotPost': 'This photo is private, and only its owner can post it.',
  'addWorkError.deleted': 'This photo was deleted from Pelgra.',
  'addWorkError.deletedCannotPost': 'This photo was deleted by its owner, so it cannot be posted.',
  'addWorkError.exclusiveCannotPost':
    'This photo is reserved for an exclusive submission, so it cannot be posted now.',
  'addWorkError.fileCheckFailed': 'We could not check this photo.',
  'addWorkError.imageLoadFailed': 'We could not read this file. Please try a JPEG or PNG.',
  'addWorkError.imageTooSmall': 'This photo is too small.',
  'addWorkError.imageTooSmallPortfolio': 'This photo is too small. It needs at least {{dimensions}} pixels.',
  'addWorkError.reAddFailed': 'We could not bring this photo back.',
  'addWorkError.removeFailed': 'We could not remove this photo.',
  'addWorkError.removeSelfCreditFailed': 'We could not withdraw your credit.',
  'addWorkError.syncFailed': 'We could not save your changes to this photo.',
  'addWorkError.unknown': 'Something went wrong with this photo.',
  'addWorkError.unknownPortfolio': 'This photo cannot be posted.',
  'addWorkError.uploadFailed': 'We could not upload this photo.',
  'addWorkError.validationFailed': 'This photo cannot be added.',
  claimCredit: 'Claim credit',
  creditRequestSentToOwner: 'Your request was sent to the owner of the photo.',
  iAmCopyrightHolderWork: 'I am the copyright holder of this photo',
  ifInErrorContactSupport: 'If you think this is a mistake, please tell us.',
  reAddWork: 'Bring photo back',
  removePhoto: 'Remove photo',
  removePhotoQ: 'Remove photo?',
  requestCredit: 'Request credit',
  withdrawRequest: 'Withdraw request',

  // adding photos
  addPortfolioWork: 'Add Portfolio Work',
  addSelectedWorks: 'Add {{workCount}}',
  chooseYourBestWork: 'Choose your best work',
  hiResRecommended: 'Hi-res recommended',
  orAddFrom: 'or add from',
  privateWork: 'Private photos',
  selectMorePhotos: 'Select more photos',
  selectPhotos: 'Select photos',
  selectWork: 'Select photos',
  tagYourTeam: 'Tag your team',

  // posting them
  continueWithoutTeamCredits: 'Continue without team credits?',
  goBackAndAddCredits: 'Go back and add credits',
  iWorkedAloneContinue: 'I worked alone, continue',
  photosAreNotPosted: 'Your photos could not be posted. They are still there, among your private photos.',
  photosArePostedAnyway: 'Your photos are being posted, even if you leave.',
  photosWaitForConnection: 'You are offline. Your photos are kept, and go on by themselves.',
  postPhoto: 'Post Photo',
  unresolvedIssueCount: {
    one: '1 photo needs your attention',
    other: '{{count}} photos need your attention',
  },
  yourWorkWillBeSeenByMoreWithCredits:
    'Credit everyone who worked on your photos, and more people will see them.',

  // the first photos of a new profile
  addMorePhotos: 'Add More Photos',
  problemWithPhotos: {
    one: 'There is a problem with 1 photo',
    other: 'There is a problem with {{count}} photos',
  },
} as const;
