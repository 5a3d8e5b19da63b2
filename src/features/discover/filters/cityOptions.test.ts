import { expect, test } from 'vitest';

import { type CityInfo, getTopCities } from '@/domain/places/cities';

import { getCityFilterOptions } from './cityOptions';

const [newYork] = getTopCities();
const porto: CityInfo = { displayName: 'Porto, Portugal', lat: 41.16, lon: -8.63, country: 'PT' };
const lyon: CityInfo = { displayName: 'Lyon, France', lat: 45.76, lon: 4.84, country: 'FR' };
const greatCities = getTopCities().map(({ displayName }) => displayName);

test.each<{
  who: string;
  city: CityInfo | null;
  viewerCity: CityInfo | null;
  first: string[];
  others: string[];
}>([
  { who: 'somebody without a city', city: lyon, viewerCity: null, first: [], others: greatCities },
  {
    who: 'a member from Porto',
    city: lyon,
    viewerCity: porto,
    first: ['Lyon, France', 'Near you', '★ Porto, Portugal'],
    others: greatCities,
  },
  {
    who: 'a member who searches at home, in a great city',
    city: newYork!,
    viewerCity: newYork!,
    first: ['Near you', `★ ${newYork!.displayName}`],
    others: greatCities.slice(1),
  },
])('$who', ({ city, viewerCity, first, others }) => {
  const labels = getCityFilterOptions(city, viewerCity).map(({ label }) => label);
  expect(labels).toEqual(['Any city', ...first, ...others]);
});

test('near the viewer and their city are two choices', () => {
  const [, near, own] = getCityFilterOptions(null, porto);
  const { displayName, lat, lon, country } = porto;
  expect(near?.value).toBe(JSON.stringify({ displayName, lat, lon, country, nearYou: true }));
  expect(own?.value).toBe(JSON.stringify({ displayName, lat, lon, country, nearYou: false }));
});
