export const discoverScreens = {
  DiscoverScreen: null,
  FindPeopleScreen: null,
  OmnisearchScreen: null,
  WorkSearchScreen: null,
};
