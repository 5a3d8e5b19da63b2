import { expect, test } from 'vitest';

import {
  countDiscoverFilters,
  DEFAULT_DISCOVER_FILTERS,
  type DiscoverFilters,
  parseDiscoverFilters,
} from './discoverFilters';

const NOTHING = DEFAULT_DISCOVER_FILTERS;
const IN_PARIS: DiscoverFilters = {
  ...NOTHING,
  cityName: 'Paris',
  lat: 48.9,
  lon: 2.35,
  country: 'FR',
  nearYou: true,
};

test.each<{ params: Record<string, unknown>; defaults?: DiscoverFilters; gives: Partial<DiscoverFilters> }>([
  { params: {}, gives: {} },
  { params: { q: 'Photographer' }, gives: { specialtyName: 'Photographer' } },
  { params: { q: 'ana', search: 'eva' }, gives: { search: 'eva' } },
  { params: { search: 'Model', specialtyName: 'Photographer' }, gives: { specialtyName: 'Model' } },
  { params: { cityName: 'any', lat: '40.7' }, defaults: IN_PARIS, gives: {} },
  { params: { nearYou: 'yes' }, defaults: IN_PARIS, gives: IN_PARIS },
  { params: { nearYou: 'false', lat: '0' }, defaults: IN_PARIS, gives: { ...IN_PARIS, nearYou: false } },
  { params: { specialtyId: 'abc', cityId: '12' }, gives: { cityId: 12 } },
  { params: { specialtyId: '0', lat: '1e999' }, gives: {} },
  { params: { genre: 'cats' }, defaults: { ...NOTHING, genre: 'beauty' }, gives: { genre: 'beauty' } },
  { params: { payment: 'paid' }, gives: { workPreferences: 'paid' } },
  { params: { workPreferences: 'both', payment: 'paid' }, gives: { workPreferences: 'both' } },
  { params: { digitalsCount: '0', over18: '', gender: ' ' }, gives: { digitalsCount: 0, over18: '' } },
  { params: { profileType: 'robot', sort: 'random', refreshKey: 17 }, gives: { refreshKey: '17' } },
])('$params', ({ params, defaults, gives }) => {
  const filters = parseDiscoverFilters(params, defaults);
  expect(filters).toEqual({ ...NOTHING, ...gives });
  // Lists in the store are named by the text of the whole record.
  expect(Object.keys(filters)).toEqual(Object.keys(NOTHING));
});

test('each field that differs counts, but not when the search began', () => {
  expect(countDiscoverFilters({ ...NOTHING, refreshKey: '17' })).toBe(0);
  expect(countDiscoverFilters({ ...IN_PARIS, over18: '' })).toBe(6);
  expect(countDiscoverFilters(IN_PARIS, IN_PARIS)).toBe(0);
});
