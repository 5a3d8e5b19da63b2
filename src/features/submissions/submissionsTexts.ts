export const submissionsTexts = {
  // The list
  archived: 'Archived',
  newActivity: 'New activity',
  searchSubmissions: 'Search submissions',
  submissionArchived: 'Submission archived',
  submissionUnarchived: 'Submission unarchived',

  // What can be done with a submission
  archive: 'Archive',
  cancelSubmission: 'Cancel Submission',
  deleteSubmission: 'Delete Submission',
  problemCompletingRequestContactSupport:
    'There was a problem completing your request. Please contact support.',
  requestCancel: 'Request Cancel',
  requestSubmitted: 'Request sent',
  submissionDeleted: 'Submission deleted',
  submissionReportDescription:
    'Your report goes to our support team, not to the publisher. For questions about your work, write in the chat.',
  unarchive: 'Unarchive',

  // The page of a submission
  additionalInfo: 'Additional Info',
  attachments: 'Attachments',
  chat: 'Chat',
  countDays: '{{days}} days',
  countHours: '{{hours}} hours',
  dateSubmitted: 'Date Submitted',
  decision: 'Decision',
  decisionBy: 'Decision by',
  declined: 'Declined',
  detail: 'Detail',
  estPublication: 'Est. Publication',
  exclusivityEnds: 'Exclusivity Ends',
  minMaxImages: '{{minImages}}–{{maxImages}} images',
  noPublicWorkByTeam: 'No public work by this team yet',
  notSubmittedYet: 'Not submitted yet',
  orMoreImages: '{{minImages}} or more',
  originallyDate: 'originally {{date}}',
  priorityReview: 'Priority Review',
  publish: 'Publish',
  standardReview: 'Standard Review',
  statement: 'Statement',
  submission: 'Submission',
  submitted: 'Submitted',
  tbd: 'TBD',
  tearSheets: 'Tear Sheets',
  teamsPastWork: 'Past work from these members',
  timeline: 'Timeline',
  totalPaid: 'Total Paid',
  untitledSubmission: 'Untitled Submission',

  // How a submission stands
  anyStatus: 'Any Status',
  awaitingDecision: 'Awaiting Decision',
  canceled: 'Canceled',
  notAccepted: 'Not Accepted',
  unfinished: 'Unfinished',

  modelRelease: 'Model Release',
  photographyRelease: 'Photography Release',

  noSubmissionsYet: 'You have not submitted anything yet',

  deleteAttachment: 'Delete attachment?',
  whyWouldYouLikeToCancel: 'Why would you like to cancel?',
  enterAReason: 'Enter a reason',
} as const;
