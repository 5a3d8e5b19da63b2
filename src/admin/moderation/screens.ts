export const moderationScreens = {
  AdminScreen: null,
  DebugMenuScreen: null,
};
