export const discoverScreens = {
  DiscoverScreen: { title: 'My Network', promise: 'Creatives to follow, to meet and to work with.' },
  FindPeopleScreen: { title: 'Find people', promise: 'Search by what they do, where they are and more.' },
  OmnisearchScreen: { title: 'Search', promise: 'Find people, photos, places and genres.' },
  WorkSearchScreen: { title: 'Photo search', promise: 'Describe a photo and see what comes close.' },
};
