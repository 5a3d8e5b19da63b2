export const themeTexts = {
  checkConnection: 'Please check your connection and try again.',
  maintenanceMessage: 'We are doing some maintenance. Please try again in a few minutes.',
  maintenanceTitle: 'Back in a moment',
  notFoundMessage: 'We couldn’t find “{{path}}”. The link may be mistyped, or the page was removed.',
  notFoundTitle: 'Not found',
  pleaseTryAgain: 'Please try again.',
  resourceNotFound: 'We could not find what you are looking for.',
  retry: 'Retry',
  unauthorizedMessage: 'Your account does not give access to this.',
  unauthorizedTitle: 'No access',
} as const;
