export const publisherTexts = {
  // How a publisher deals with submissions
  accepted: 'Accepted',
} as const;
