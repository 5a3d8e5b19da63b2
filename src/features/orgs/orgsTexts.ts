export const orgsTexts = {
  // What an organisation has to do before it is reviewed
  businessLinks: 'Business links',
  orgInfo: 'About your business',
  orgLogo: 'Logo',
  orgPhotos: 'Photos',
  profileRejectedDescriptionOrg:
    '{{businessName}} does not meet our guidelines yet. Update the profile and our team will be happy to look again.',
  rejectedResubmitTitleOrg: 'Resubmit {{businessName}}?',

  // An agency's roster
  addTalent: 'Add Talent',
  confirmed: 'Confirmed',
  denied: 'Denied',
  remove: 'Remove',
  removeFromRoster: 'Remove from Roster',
  removeName: 'Remove {{name}}?',
  removeNameFromRoster: 'Remove {{name}} from the roster?',
  selectAnOption: 'Select an option',
  status: 'Status',
  unconfirmed: 'Unconfirmed',
} as const;
