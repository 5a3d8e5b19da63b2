export const orgsTexts = {
  // What an organisation has to do before it is reviewed
  businessLinks: 'Business links',
  deleteBusinessProfile: 'Delete Business Profile',
  finishBusinessProfile: 'Finish Your Business Profile',
  finishBusinessProfileReason: 'This is how other members will decide to work with you.',
  orgInfo: 'About your business',
  orgLogo: 'Logo',
  orgPhotos: 'Photos',
  profileRejectedDescriptionOrg:
    '{{businessName}} does not meet our guidelines yet. Update the profile and our team will be happy to look again.',
  rejectedResubmitTitleOrg: 'Resubmit {{businessName}}?',
  unableToSubmitBusiness: 'Unable to submit business for review. Please try again.',

  // An agency's roster
  addedToRoster: '{{name}} added to roster',
  addTalent: 'Add Talent',
  addTalentHint:
    'Enter the name of the person you want to add. If they are in Pelgra, select their profile. Otherwise, select "Add someone new".',
  confirmed: 'Confirmed',
  denied: 'Denied',
  deniedTalentInfo: 'These are people that your agency has marked as not represented',
  noConfirmedTalent: 'No confirmed talent',
  noTalentAddedYet: 'No talent added yet',
  noUnconfirmedTalent: 'No unconfirmed talent',
  noUnconfirmedTalentInfo: 'People show up here when they claim to be represented by your agency',
  remove: 'Remove',
  removeFromRoster: 'Remove from Roster',
  removeName: 'Remove {{name}}?',
  removeNameFromRoster: 'Remove {{name}} from the roster?',
  reviewUnconfirmed: 'Review Unconfirmed',
  selectAnOption: 'Select an option',
  status: 'Status',
  talentToReview: 'You have talent to review',
  unconfirmed: 'Unconfirmed',
  unconfirmedTalentInfo: 'These are people that claim to be represented by your agency',
  viewConfirmed: 'View Confirmed',
} as const;
