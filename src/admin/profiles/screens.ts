export const adminProfileScreens = {
  AdminMergeProfileScreen: { title: 'Merge profiles', promise: 'Make one profile out of two.' },
};
