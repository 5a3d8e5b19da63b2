export const photosTexts = {
  trending: 'Trending',
  anyGenre: 'Any Genre',
  selectAGenre: 'Select a genre',
  mostPopularDescription: 'The all-time most-loved photos on Pelgra',
  staffSelectionsDescription: 'Hand-selected photos from our community that our staff love',
  followGenresToPersonalize: 'Follow genres to personalize your experience',
  enterAGenre: 'Enter a genre',
  addOtherKeywords: 'Add other keywords',
  removeKeyword: 'Remove {{title}}',
  aboutGenres: 'About genres & keywords',
  morePhotos: 'More photos',
  youBlockedThisPhoto: 'You blocked this photo',
};
