export const submissionsScreens = {
  SubmissionScreen: {
    title: 'Submission',
    promise: 'Where your submission stands, and your chat with the editor.',
  },
};
