import { MAJOR_CITIES } from '@/domain/places/majorCities';

import { plainJson } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { simplify } from '../simplify';
import { CITIES, type City } from './cities';

const getPlaceId = ({ locality, region }: City) =>
  `place-${simplify([locality, ...(region ? [region[0]] : [])].join(' ')).replace(/\W/g, '-')}`;
const describe = ({ locality, region, countryFull }: City) =>
  [locality, ...(region ? [region[0]] : []), countryFull].join(', ');

/** Where members live, and whatever else the app knows by itself: "Boston, MA", "Manila, Philippines". */
const PLACES: readonly City[] = [
  ...new Map(
    [...MAJOR_CITIES.map(readMajorCity), ...CITIES].map((city) => [getPlaceId(city), city]),
  ).values(),
];

function readMajorCity({ displayName, country, lat, lon }: (typeof MAJOR_CITIES)[number]): City {
  const [locality = '', place = locality] = displayName.split(', ');
  const isState = /^[A-Z]{2}\b/.test(place);
  const countryFull = isState ? (country === 'US' ? 'United States' : 'Canada') : place;
  const state = place.slice(0, 2);
  return { locality, country, countryFull, lat, lon, ...(isState && { region: [state, state] }) };
}

/** The place search of a maps service, as far as cities go. */
export const placeRoutes: Routes = {
  'GET /maps/api/place/autocomplete/json': (call) => {
    const input = simplify(call.text('input') ?? '');
    const found = PLACES.filter((city) => input && simplify(describe(city)).startsWith(input)).slice(0, 5);
    return plainJson({
      status: found.length > 0 ? 'OK' : 'ZERO_RESULTS',
      predictions: found.map((city) => ({
        place_id: getPlaceId(city),
        description: describe(city),
        types: ['locality', 'political', 'geocode'],
      })),
    });
  },

  'GET /maps/api/place/details/json': (call: Call) => {
    const city = PLACES.find((one) => getPlaceId(one) === call.text('place_id'));
    if (!city) return plainJson({ status: 'NOT_FOUND' });
    const part = (type: string, long: string, short: string) => ({
      types: [type, 'political'],
      long_name: long,
      short_name: short,
    });
    const region = city.region ? [part('administrative_area_level_1', city.region[1], city.region[0])] : [];
    return plainJson({
      status: 'OK',
      result: {
        place_id: getPlaceId(city),
        address_components: [
          part('locality', city.locality, city.locality),
          ...region,
          part('country', city.countryFull, city.country),
        ],
        geometry: { location: { lat: city.lat, lng: city.lon } },
      },
    });
  },
};
