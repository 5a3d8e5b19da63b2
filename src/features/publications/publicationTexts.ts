export const publicationTexts = {
  // An issue
  releasedDate: 'Released {{date}}',
  buyPrint: 'Buy the print issue',
  buyIssue: 'Buy the issue',
  viewOnline: 'View online',
  uploadCover: 'Upload cover',
  removeIssueCover: 'Remove Cover',
  noEditorialsAdded: 'No editorials yet',

  // Bringing it out
  preview: 'Preview',
  issueDeleted: 'The issue is deleted',
  issueIsOut: 'A colleague has published this issue in the meantime.',
  errorDeletingIssue: 'The issue could not be deleted.',
  readyToPublishQ: 'Ready to publish?',
  publishAndNotify: 'Publish & Notify',
  sendNotifications: 'Send notifications',
  sendNotificationsNote: 'This option is only available to admins and on staging',
  publishIssueNotificationDescription:
    'Everybody who submitted work to this issue, and everybody who worked on it, is told that it is out.',

  // Adding what was accepted
  addEditorials: 'Add Editorials',
  submissionsToAdd: 'Submissions to add',
  allAcceptedSubmissions: 'All accepted submissions',
  acceptedSubmissionsWithLabel: 'Accepted submissions with a label',
  chooseSubmissions: 'Choose submissions',

  // Its form
  addIssue: 'Add Issue',
  editIssue: 'Edit Issue',
  issueType: 'Type',
  continueToPreview: 'Continue to Preview',
  purchaseUrl: 'Purchase URL, if applicable',
  purchaseUrlPlaceholder: 'Where to buy the issue online',
  viewUrl: 'View URL, if applicable',
  viewUrlPlaceholder: 'Where to view the issue online',
  releaseDate: 'Release Date – optional, can be set on publish',
  editorialUrl: 'Vododozovez URL',
  editorialUrlPlaceholder: 'Where to view the editorials online',
} as const;
