export const feedScreens = {
  FeedScreen: null,
  WorkListScreen: null,
};
