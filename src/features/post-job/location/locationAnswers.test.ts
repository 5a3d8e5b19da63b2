import type { JobCity } from '@/domain/jobs/jobPost';

import { getFirstPlace, getPlaceChanges, getStoredPlace } from './locationAnswers';

const paris: JobCity = { displayName: 'Paris, France', country: 'FR', lat: 48.9, lon: 2.4 };
const empty = { targetLocation: null, targetLocationRadiusMiles: 0, requiredCountryCode: null };

test.each([
  { post: empty, first: ['Los Angeles, CA', 'US'], later: ['Paris, France', null] },
  {
    post: { ...empty, targetLocation: paris },
    first: ['Paris, France', null],
    later: ['Paris, France', null],
  },
  {
    post: { ...empty, targetLocation: paris, requiredCountryCode: 'FR' },
    first: ['Paris, France', 'FR'],
    later: ['Paris, France', 'FR'],
  },
])('$post starts as $first, and on return as $later', ({ post, first, later }) => {
  const places = [getFirstPlace(post, paris), getStoredPlace(post, paris)].map(getPlaceChanges);
  expect(
    places.map(({ targetLocation, requiredCountryCode }) => [
      targetLocation?.displayName,
      requiredCountryCode,
    ]),
  ).toEqual([first, later]);
  expect(places.map(({ targetLocationRadiusMiles }) => targetLocationRadiusMiles)).toEqual([60, 60]);
});
