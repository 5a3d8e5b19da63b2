export const submissionsScreens = {
  SubmissionScreen: null,
};
