import {
  getAbbreviatedSpecialty,
  getShortSpecialty,
  getSpecialtyByName,
  getSpecialtyPlural,
  getTopRepSpecialtyOptions,
  getTopSearchSpecialtyOptions,
  isPhotographyBusiness,
  isTalentAgencySpecialty,
  removeRepTitlePrefix,
  searchSpecialties,
} from './specialties';
import { withArticle } from './withArticle';

const specialties = ['Director of Photography', 'Photographer', 'Telephoto (tests)', 'Photo Editor'].map(
  (name) => ({ name }),
);

test.each([
  ['photo', ['Photographer', 'Photo Editor', 'Director of Photography', 'Telephoto (tests)']],
  ['Photographers', ['Photographer']],
  ['photo editors ', ['Photo Editor']],
  ['(t', ['Telephoto (tests)']], // typed text is no pattern
  ['.', []],
])('a search for "%s" finds %j', (text, names) => {
  expect(searchSpecialties(specialties, text).map(({ name }) => name)).toEqual(names);
});

test('without a text the list stays as it is, and a whole name is found in any letter case', () => {
  expect(searchSpecialties(specialties, '')).toBe(specialties);
  expect(getSpecialtyByName(specialties, 'photo editor')).toBe(specialties[3]);
  expect(getSpecialtyByName(specialties, 'photo')).toBeUndefined();
  expect(getSpecialtyByName([{ name: 'Prop' }, { name: 'Props' }], 'props')?.name).toBe('Props');
});

test.each([
  ['Actor/Actress', 'Actor', 'Actor'],
  ['Makeup Artist', 'Makeup Artist', 'MUA'],
  ['makeup artist', 'makeup artist', 'makeup artist'],
  ['constructor', 'constructor', 'constructor'],
  ['/Other', '', ''],
  ['x'.repeat(33), `${'x'.repeat(32)}...`, `${'x'.repeat(32)}...`],
])('%s is "%s" for short and "%s" in credits', (specialty, short, abbreviated) => {
  expect(getShortSpecialty(specialty)).toBe(short);
  expect(getAbbreviatedSpecialty(specialty)).toBe(abbreviated);
});

test('a profile without a trade has none to shorten', () => {
  expect([null, undefined].map(getShortSpecialty)).toEqual(['', '']);
});

test('every specialty of the search has its plural, others stay as they are', () => {
  const plurals = getTopSearchSpecialtyOptions().map(({ value }) => getSpecialtyPlural(value));
  expect(plurals).toContain('Agencies');
  expect(plurals.filter((plural) => !plural.endsWith('s'))).toEqual([]);
  expect(getSpecialtyPlural('Juggler')).toBe('Juggler');
});

test.each([
  ['business', 'Photography Studio', ['Photographer', 'Owner']],
  ['business', 'Showroom', ['Owner', 'Founder']],
  [null, null, ['Owner', 'Founder']],
  ['agency', 'Photography Studio', ['Agency Owner', 'Agency Founder']],
  ['publisher', null, ['Publication Editor', 'Editor-in-Chief']],
] as const)('the reps of a %s (%s) begin with %j', (accountType, specialty, values) => {
  const options = getTopRepSpecialtyOptions(accountType, specialty);
  expect(options.slice(0, 2).map(({ value }) => value)).toEqual(values);
});

test.each([
  ['Brand Owner', 'brand', 'Owner'],
  ['brand Owner', 'brand', 'brand Owner'],
  ['Brand Owner', 'business', 'Brand Owner'],
] as const)('"%s" in a %s is "%s"', (title, accountType, expected) => {
  expect(removeRepTitlePrefix(title, accountType)).toBe(expected);
});

test('kinds of organisations are told by their words', () => {
  const names = ['Model', 'model', 'Female Model', 'Agency', 'PR Agency', 'Mother Agency'];
  expect(names.filter(isTalentAgencySpecialty)).toEqual(['model', 'Female Model', 'Agency', 'Mother Agency']);
  expect(isPhotographyBusiness('business', 'Creative Agency')).toBe(true);
  expect(isPhotographyBusiness('agency', 'Creative Agency')).toBe(false);
});

test.each([
  ['Makeup Artist', 'a makeup artist'],
  ['Accessory Designer', 'an accessory designer'],
  ['PR Agency', 'a PR agency'],
  ['UGC Creator', 'a UGC creator'],
  ['SFX Makeup Artist', 'an SFX makeup artist'],
  ['HMUA', 'an HMUA'],
  ['STYLIST', 'a stylist'], // shouted, not spelt out
  ['ILLUSTRATOR', 'an illustrator'],
])('%s stands in a sentence as "%s"', (name, text) => {
  expect(withArticle(name)).toBe(text);
});
