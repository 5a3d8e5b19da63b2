export const websitesScreens = {
  ProSetupScreen: { title: 'Your website', promise: 'A website out of your portfolio, in minutes.' },
  WebsitePreviewScreen: { title: 'Your website', promise: 'See it, style it and share it.' },
  WebsiteAnalyticsScreen: { title: 'Visitors', promise: 'Who came to your website, and when.' },
};
