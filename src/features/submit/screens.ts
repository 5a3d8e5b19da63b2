import { StartSubmissionScreen } from './start/StartSubmissionScreen';

export const submitScreens = {
  StartSubmissionScreen: () => StartSubmissionScreen,
  SubmitScreen: { title: 'Submit', promise: 'Your photos, your team and a few words for the editor.' },
  SubmissionCheckoutScreen: {
    title: 'Submission fee',
    promise: 'The last step before the editor sees your photos.',
  },
  SubmissionReceivedScreen: { title: 'Received', promise: 'The editor has your submission.' },
};
