/**
 * Holds the English texts for tabs, header and start-up by key; names in double braces mark the
 * places for values.
 */
export const appTexts = {
  // tabs
  inspo: 'Inspo',
  network: 'Network',
  jobs: 'Jobs',
  menu: 'Menu',
  unseenCount: '{{label}}, {{count}} new',

  // header
  back: 'Back',
  messages: 'Messages',
  notifications: 'Notifications',

  checkingForUpdates: 'Checking for updates...',
  restartAppFailed: 'Unable to restart. Please force quit the app.',
} as const;
