export const mergeTexts = {
  mergeEllipsis: 'Merge…',
  mergeError: 'Nothing to compare yet',
  mergeSlugsMissing: 'Please choose both profiles first.',
  mergedWithOldEmail: 'The profiles are merged, but the default email is still the old one.',
  profilesMerged: 'Profiles merged',
} as const;
