export const callsScreens = {
  GetPublishedScreen: null,
  CallForWorkScreen: null,
};
