export const websitesTexts = {
  changeSettings: 'Change settings',
  copyLinkToClipboard: 'Copy link to clipboard',
  newThemesAvailable: 'New Themes Available',
} as const;
