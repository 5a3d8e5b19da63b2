export const submitScreens = {
  StartSubmissionScreen: null,
  SubmitScreen: null,
  SubmissionCheckoutScreen: null,
  SubmissionReceivedScreen: null,
};
