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
} as const;
