export const moderationScreens = {
  AdminScreen: { title: 'Admin', promise: 'The staff pages of the web app.' },
  DebugMenuScreen: { title: 'Debug menu', promise: 'Switches and values for the people who build the app.' },
};
