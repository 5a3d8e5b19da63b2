export const submissionChatTexts = {
  cannotEdit: 'Cannot Edit',
  fromPelgraTeam: 'From the Pelgra Team',
  noActivityYet: 'No activity yet',
  problemSendingRetry: 'Your message was not sent. Tap to try again.',
  submissionAccepted: '🙌 Submission Accepted',
  submissionCanceled: 'Submission Canceled',
  submissionCannotBeEdited: 'This submission cannot currently be edited.',
  submissionNotAccepted: 'Submission Not Accepted',
  submissionReceived: '🎯 Submission Received',
  submissionRefunded: 'Submission Refunded',
  thisSubmissionIsUnfinished: 'This submission is unfinished',
} as const;
