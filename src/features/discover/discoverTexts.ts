export const discoverTexts = {
  anyType: 'Any type',
  brandsAndAgencies: 'Brands & agencies',
  nearYou: 'Near you',
  selectAType: 'Select a type',
  type: 'Type',
} as const;
