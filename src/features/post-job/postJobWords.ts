/** What the way to a job post says, but for its form. A job post is in English, and so is the way to it. */
export const postJobWords = {
  findYourCollaborator: 'Find your dream collaborator',
  getEarlyAccess: 'Get early access to\nPelgra Jobs',
  hireText: 'Hire talented photographers, models, stylists, creative directors, and other industry pros.',
  postAJob: 'Post a Job',

  // Failures
  notCreated: 'Unable to create job. Please try again.',
  notUpdated: 'Unable to update job. Please try again.',
  answerNotSaved: 'Unable to update job post. Please try again.',
  somethingWentWrong: 'Something went wrong',
  draftDeleted: 'This draft was deleted',
  draftGone: 'This draft is no longer there.',

  // Before the first question
  finishDraftOrStart: 'Finish your draft or\nstart a new post?',
  startNewPost: 'Start a new post',
  deleteDraft: 'Delete draft',
  onlyInLosAngeles: 'Only available in Los Angeles',
  moreCitiesSoon: "We're rolling out to more cities soon. For now, only posts in Los Angeles are allowed.",
  goBack: 'Go Back',
  postInLosAngeles: 'Post a Job in LA',
  createPostAs: 'Create post as',
  postAsBusiness: 'Post as a business',
  postAsYourself: 'Post with your personal account',
  mustBeApproved: 'To post a job, your profile must be approved',
  updateProfile: 'Update Profile',
  viewJobBoard: 'View Job Board',
  mustBe18: 'You must be 18 or older',
  mustBe18Text: 'Members must be 18 years or older to post jobs.',
  backToProfile: 'Back to Profile',

  // Seeking or offering
  seekingOrOffering: 'Are you seeking someone or offering your own services?',
  seeking: 'Seeking someone',
  offering: 'Offering my services',
  projectsLookedFor: 'What kind of projects are you looking for?',
  preferencesSaved: 'Preferences saved',
  preferencesSavedText: 'Collaborators can now find you and reach out to work together',
  findPeople: 'Find People to Work With',
  backToJobBoard: 'Back to Job Board',
  whoTitle: 'Who are you looking for?',
  whoSubtitle: 'If you are assembling a team, we recommend creating a post for each role',

  // What kind of job
  jobTypeTitle: 'What type of job is this?',
  agenciesOnly: 'Agencies only',
  scoutingTitle: 'Talent scouting is only available to agencies',
  scoutingText: 'If you are interested in finding talent to represent, create an agency account.',
  createAgencyAccount: 'Create Agency Account',
  people: 'people',
  justOne: 'Just one',
  moreThanOne: 'More than one',
  experienceTitle: 'What level of experience\u00a0should they have?',

  // Where
  cityTitle: 'What city are you\nlooking in?',
  losAngelesOnly: 'Los Angeles Only',
  losAngelesOnlyText: 'More cities coming soon. For now, only posts in Los Angeles are allowed.',
  candidatesWithin: 'Prefer candidates within',

  // Photos of who posts
  addSamples: 'Add samples of your\nbest work',
  photosHelp: 'Clients that post photos get better candidates.',
  agencyPhotos: 'This can include placements and other work your agency has done.',
  brandPhotos: "This can include your brand's work, including campaigns, products, and other projects.",
  publisherPhotos: 'This can include published work from your publication.',
  photosAdded: 'Portfolio photos added',
  readyToReview: 'Your job post is ready to review',
  sureWithoutPhotos: "Are you sure you don't want to add photos?",
  hardWithoutPhotos: 'You may have a hard time finding candidates without them.',
  cantComplete: "Your job post can't be completed",
  photosNeeded: 'You need to add photos to post a job',
  addPhotos: 'Go Back, Add Photos',
  continueWithoutPhotos: 'Continue Without Photos',
  saveDraft: 'Save Draft for Later',

  // Before the review
  keepJobsFresh: 'Help us keep jobs fresh',
  respond: 'Monitor and respond to applicants',
  repost: 'You can repost if you need more time',
  soundsGood: 'Sounds Good',

  // The post is out
  sentAfterReview: "We'll send out your post after a quick review",
  sentAfterReviewText: 'We’ll start notifying potential candidates as soon as your post is approved.',
  sending: "We're sending out your post",
  sendingText: 'We’ve already started notifying potential candidates.',
  aboutReviews: 'About reviews',
  notifyTitle: 'Let your connections know about your post',
  notifyText: "We'll only notify people that will be most helpful to you, not your entire network",
  shareTitle: 'Share your post\noutside Pelgra',
  shareText: 'Spread the word to reach even more candidates',
  share: 'Share',
  draftSaved: 'Draft saved',
  postUpdated: 'Post updated',
};
