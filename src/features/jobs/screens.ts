export const jobsScreens = {
  JobBoardScreen: { title: 'Job Board', promise: 'Jobs for creatives, near you and further away.' },
  JobPostDetailScreen: { title: 'Job', promise: 'What the job is about, what it pays and how to apply.' },
};
