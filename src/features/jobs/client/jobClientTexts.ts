/** What a client reads about their own posts. */
export const jobClientTexts = {
  // Tips
  closeTips: 'Close Tips',
  copyLinkButton: 'Copy Link',
  editPost: 'Edit Post',
  howToWriteAJobDescription: 'How to write a great job description',
  jobTips: 'Tips',
  jobTipsTitle: 'Tips for getting more applicants',
  tipBestPhotos: 'Add your best photos',
  tipBestPhotosText: 'A profile with great photos will attract more applicants.',
  tipDescription: 'Perfect your job description',
  tipMoodBoard: 'Add a mood board',
  tipMoodBoardText:
    "This is a visual industry. Attach a mood board to your job post to help applicants understand what you're looking for.",
  tipPay: 'Offer more pay',
  tipPayText: "If you're not already, make sure you are offering industry standard rates.",
  tipBestPhotosLink: 'View your profile',
  tipShare: 'Share your job outside Pelgra',

  // Drafts
  confirmDeleteDraft: 'Delete Draft',
  deleteDraftText: 'Are you sure you want to delete this job post draft? It cannot be undone.',
  deleteDraftTitle: 'Delete this draft?',
  draftDeleted: 'Draft deleted',
  draftNotDeleted: 'Unable to delete draft. Please try again.',

  // Posted jobs
  noMatchingApplications: 'No matching applications',
  noApplicationsYet: 'No applications yet',
  noPostsYet: 'No posts yet',
  jobStatus: 'Status',
  receivedApplicationCount: { one: '{{count}} application', other: '{{count}} applications' },
  yourProfiles: 'Your Profiles',
} as const;
