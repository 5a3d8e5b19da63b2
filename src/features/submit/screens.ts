import { StartSubmissionScreen } from '@/features/calls/start/StartSubmissionScreen';

import { SubmissionCheckoutScreen } from './checkout/SubmissionCheckoutScreen';
import { SubmitScreen } from './editor/SubmitScreen';
import { SubmissionReceivedScreen } from './received/SubmissionReceivedScreen';

export const submitScreens = {
  StartSubmissionScreen: () => StartSubmissionScreen,
  SubmitScreen: () => SubmitScreen,
  SubmissionCheckoutScreen: () => SubmissionCheckoutScreen,
  SubmissionReceivedScreen: () => SubmissionReceivedScreen,
};
