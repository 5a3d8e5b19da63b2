import { WebsiteAnalyticsScreen } from '@/features/websites/analytics/WebsiteAnalyticsScreen';
import { WebsitePreviewScreen } from '@/features/websites/preview/WebsitePreviewScreen';
import { ProSetupScreen } from '@/features/websites/setup/ProSetupScreen';

export const websitesScreens = {
  ProSetupScreen: () => ProSetupScreen,
  WebsitePreviewScreen: () => WebsitePreviewScreen,
  WebsiteAnalyticsScreen: () => WebsiteAnalyticsScreen,
};
