export const moderationTexts = {
  adminMode: 'Admin mode',
  alwaysShowSensitive: 'Always show sensitive',
  dashboard: 'Dashboard',
  moderate: 'Moderate',
  portfolioReview: 'Portfolio Review',
  profiles: 'Profiles',
} as const;
