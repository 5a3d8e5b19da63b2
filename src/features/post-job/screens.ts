export const postJobScreens = {
  PostJobScreen: null,
};
