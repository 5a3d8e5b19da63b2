import { getSpecialtySearchRoute, getSpecialtyShortcuts } from './specialtyShortcuts';

test.each([
  {
    viewer: 'Photographer',
    org: null,
    isMobile: true,
    first: ['Models', 'Photographers', 'Wardrobe Stylists'],
  },
  { viewer: 'Model', org: null, isMobile: true, first: ['Photographers', 'Models', 'Wardrobe Stylists'] },
  {
    viewer: 'Model',
    org: 'Model Management',
    isMobile: true,
    first: ['Models', 'Publication Editors', 'Photographers'],
  },
  {
    viewer: null,
    org: 'Publication',
    isMobile: false,
    first: ['Models', 'Photographers', 'Wardrobe Stylists', 'Makeup Artists', 'Hair Stylists'],
  },
])('a $viewer for $org is offered $first', ({ viewer, org, isMobile, first }) =>
  expect(
    getSpecialtyShortcuts({ viewerSpecialtyName: viewer, orgSpecialtyName: org, isMobile }).map(
      ({ label }) => label,
    ),
  ).toEqual(first),
);

test('who is met in person is looked for near the viewer', () => {
  const lisbon = { displayName: 'Lisbon, Portugal', lat: 38.7, lon: -9.1, country: 'PT' };
  const near = { cityName: 'Lisbon, Portugal', lat: 38.7, lon: -9.1, country: 'PT', nearYou: true };
  expect(getSpecialtySearchRoute('Model', lisbon).params).toEqual({ specialtyName: 'Model', ...near });
  expect(getSpecialtySearchRoute('Model', null).params).toEqual({ specialtyName: 'Model' });
  expect(getSpecialtySearchRoute('Wardrobe Stylist', lisbon).params).toEqual({
    specialtyName: 'Wardrobe Stylist',
  });
});
