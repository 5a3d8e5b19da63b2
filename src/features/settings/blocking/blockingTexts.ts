export const blockingTexts = {
  blockedPhotosHint: 'To block a photo, open its menu.',
  blockedProfilesHint: 'To block somebody, open the menu of their profile.',
  loadMore: 'Load More',
  manageBlockedPhotos: 'Manage Blocked Photos',
  manageBlockedProfiles: 'Manage Blocked Profiles',
  manageHiddenPhotos: 'Manage Hidden Photos',
  removedPhotos: 'Hidden Portfolio Photos',
  unblocked: 'Unblocked',
  unblockName: 'Unblock {{name}}',
  unRemoveFromOrgPortfolioConfirm: "This will make the photo visible in {{orgName}}'s portfolio.",
} as const;
