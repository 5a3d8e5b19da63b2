export const themeTexts = {
  maintenanceMessage: 'We are doing some maintenance. Please try again in a few minutes.',
  maintenanceTitle: 'Back in a moment',
  notFoundMessage: 'There is nothing at {{path}}',
  notFoundTitle: 'Not found',
  resourceNotFound: 'We could not find what you are looking for.',
  retry: 'Retry',
  unauthorizedMessage: 'Your account does not give access to this.',
  unauthorizedTitle: 'No access',
} as const;
