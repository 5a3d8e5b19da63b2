export const jobsScreens = {
  JobBoardScreen: null,
  JobPostDetailScreen: null,
};
