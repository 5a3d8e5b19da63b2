export const websiteSettingsTexts = {
  activate: 'Activate',
  advancedFeatures: 'Advanced Features',
  branding: 'Branding',
  deactivate: 'Deactivate',
  deactivateLinkInBio: 'Deactivate Link in Bio',
  deactivateWebsite: 'Deactivate Website',
  editLinks: 'Edit Links',
  getADotCom: 'Get a .com',
  linkInBio: 'Link in Bio',
  manageDomain: 'Manage Domain',
  notActivated: 'Not activated',

  chooseANewTheme: 'Choose a new theme',
  themeUpdateRequired: 'Theme Update Required',
  chooseANewWebsiteThemeTo: 'Choose a new website theme to activate your bio link',
} as const;
