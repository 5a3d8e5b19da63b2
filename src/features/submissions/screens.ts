import { SubmissionScreen } from './screen/SubmissionScreen';

export const submissionsScreens = {
  SubmissionScreen: () => SubmissionScreen,
};
