export const creditTexts = {
  // the credits of a work
  alreadyCreditedTapToAdd: '{{name}} is credited already. Tap here to add another contribution.',
  creditChangeNotSaved: 'Your change of the credits was not saved. Edit the photo to try again.',
  creditsNotSaved: 'Credits not saved',
  noPermissionToRemoveCredit: 'You do not have permission to remove this credit.',
  orTagAnExistingCredit: 'Or tag someone who is credited already',
  suggestedByName: 'Suggested by <0>{{name}}</0>',
  whoElseWorkedOnThisPhotoQ: 'Who else worked on this photo?',
  youAreNotAuthorizedToCredit: 'You are not authorized to credit {{name}}',

  // one credit
  addCredit: 'Add credit',
  agency: 'Agency',
  askNameToAddIt: 'Ask {{name}} to add it',
  contributions: 'Contributions',
  copyrightHolder: 'Copyright holder',
  creditSomeoneNew: 'Credit someone new',
  enterFullName: 'Enter full name',
  enterUsername: 'Enter username',
  finishFirstThenAskName: 'Finish your own profile first. Then the page of {{name}} opens.',
  fixingTheirName: 'Fixing their name',
  fullName: 'Full name',
  instagram: 'Instagram',
  instagramMissing: 'Instagram missing',
  newCreditOrFixingName: 'Are you crediting someone new, or fixing the name of {{name}}?',
  no: 'No',
  pleaseAddInstagramToProfile:
    'Hi! Could you please add your Instagram to your Pelgra profile? Then you can be tagged when our work is published. {{url}}',
  profileLockedDescription: 'This profile is locked',
  profileRemovedFromPelgra: 'This profile was removed from Pelgra',
  requestToAddInstagramSent: 'Your request was sent',
  yes: 'Yes',
  youCanStillPost: 'You can still post this photo.',
  youCanStillSubmit: 'You can still submit this photo.',

  // what somebody did, and who represents them
  addOtherContribution: 'Add other contribution',
  otherSpecialty: 'Other',
  unableToAddAgency: 'The agency could not be added. Please try again.',
} as const;
