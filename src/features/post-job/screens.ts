export const postJobScreens = {
  PostJobScreen: { title: 'Post a job', promise: 'Find the right person in a few steps.' },
};
