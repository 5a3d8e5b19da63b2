export const websitesScreens = {
  ProSetupScreen: null,
  WebsitePreviewScreen: null,
  WebsiteAnalyticsScreen: null,
};
