export const coreTexts = {
  experimentalFeeds: 'Experimental Feeds',
  featureFlags: 'Feature Flags',
  issuesEditorials: 'Issues Editorials',
  language: 'Language',
  logOut: 'Log Out',
  logoutConfirmMessage: 'Are you sure you want to log out?',
  newUpdateAvailableMessage: 'A new version of Pelgra is ready. Restart the app to use it.',
  newUpdateAvailableTitle: 'Update Available',
  restartApp: 'Restart App',
  selectLanguage: 'Select Language',
  somethingWentWrong: 'Something went wrong',
  unableToLogOut: 'We were unable to log you out. Please try again.',
} as const;
