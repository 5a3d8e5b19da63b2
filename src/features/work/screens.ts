export const workScreens = {
  WorkDetailScreen: null,
};
