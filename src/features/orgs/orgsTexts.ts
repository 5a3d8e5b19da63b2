export const orgsTexts = {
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
