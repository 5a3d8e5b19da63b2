export const peopleTexts = {
  addSomeoneNew: 'Add someone new',
  countryOnly: '{{country}} only',
  placeWithinMiles: '{{place}} ({{miles}} mile radius)',
  profileRemoved: 'Profile removed',
  profileRemovedDescription: 'This profile was deleted and can no longer be viewed.',
  profileUnavailable: 'Profile unavailable',
  profileUnavailableDescription: 'This profile can’t be viewed at the moment.',
  connectToView: 'Connect with {{name}} to view',
  noCollaborationsYet: 'No collaborations yet',
  signUpOrLogInToView: 'Sign up or log in to view',
  searchOrWriteYourOwn: 'Search or write your own',
  somethingElseQ: 'Something else?',
};
