export const debugTexts = {
  clearAllCookies: 'Clear All Cookies',
  clearAllCookiesDesc: 'This removes every cookie on this device. You will have to log in again.',
  clearImageCache: 'Clear Image Cache',
  clearSavedAppState: 'Clear Saved App State',
  cookies: 'Cookies',
  mouseDetected: 'Mouse detected',
  reportTestError: 'Report Error',
  supportsHover: 'Supports hover',
  testLottie: 'Test Lottie',
  triggerFatalError: 'Trigger Fatal Error!',
  webTouchDevice: 'Web touch device',
} as const;
