export const profileTexts = {
  unverified: 'Unverified',
} as const;
