export const moderationTexts = {
  admin: 'Admin',
  adminMode: 'Admin mode',
  alwaysShowSensitive: 'Always show sensitive',
  dashboard: 'Dashboard',
  editThisPhoto: 'Edit photo',
  moderate: 'Moderate',
  muteInAllFeeds: 'Mute in all feeds',
  portfolioReview: 'Portfolio Review',
  profiles: 'Profiles',
  unmuteInAllFeeds: 'Unmute in all feeds',
} as const;
