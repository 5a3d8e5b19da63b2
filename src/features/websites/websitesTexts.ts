export const websitesTexts = {
  copyLinkToClipboard: 'Copy link to clipboard',
} as const;
