export const adminProfileScreens = {
  AdminMergeProfileScreen: null,
};
