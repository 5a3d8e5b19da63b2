import { SubmissionCheckoutScreen } from './checkout/SubmissionCheckoutScreen';
import { SubmitScreen } from './editor/SubmitScreen';
import { SubmissionReceivedScreen } from './received/SubmissionReceivedScreen';
import { StartSubmissionScreen } from './start/StartSubmissionScreen';

export const submitScreens = {
  StartSubmissionScreen: () => StartSubmissionScreen,
  SubmitScreen: () => SubmitScreen,
  SubmissionCheckoutScreen: () => SubmissionCheckoutScreen,
  SubmissionReceivedScreen: () => SubmissionReceivedScreen,
};
