export const debugTexts = {
  clearAllCookies: 'Clear All Cookies',
  clearAllCookiesDesc: 'This removes every cookie on this device. You will have to log in again.',
  clearImageCache: 'Clear Image Cache',
  clearSavedAppState: 'Clear Saved App State',
} as const;
