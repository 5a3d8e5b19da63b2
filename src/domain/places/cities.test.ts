import {
  convertToStringOptions,
  convertToStringValue,
  getCityInfoFromParams,
  getCitySearchParams,
  getTopCities,
  normalizeCity,
  normalizeCityOptions,
  parseCityInfo,
} from './cities';

const paris = { displayName: 'Paris, France', lat: 48.86, lon: 2.35, country: 'FR', nearYou: true };

test.each([
  [paris, paris],
  [JSON.stringify(paris), paris],
  [{ displayName: 'Nowhere', lat: 0, lon: 0, country: 7, nearYou: 'yes' }, 'Nowhere'],
  [{ ...paris, displayName: 7 }, null],
  [{ ...paris, lat: '48.86' }, null],
  ['Paris, France', null],
  [JSON.stringify([paris]), null],
  [[paris], null],
  ['null', null],
  [7, null],
])('%j is read as %j', (value, city) => {
  const expected =
    city === 'Nowhere' ? { displayName: city, lat: 0, lon: 0, country: null, nearYou: false } : city;
  expect(parseCityInfo(value)).toEqual(expected);
});

test('a choice has the same text wherever its city comes from', () => {
  const [newYork] = getTopCities();
  const { displayName, lat, lon } = newYork!;
  const routeCity = getCityInfoFromParams({ cityName: displayName, lat, lon, country: 'US' });
  expect(routeCity!.nearYou).toBeNull();
  expect(convertToStringValue(normalizeCity(routeCity))).toBe(
    `{"displayName":"New York, NY","lat":${lat},"lon":${lon},"country":"US","nearYou":false}`,
  );

  const options = [
    { value: null, label: 'Any city' },
    { value: newYork!, label: displayName },
    { value: { ...paris, country: '' }, label: 'Paris' },
  ];
  expect(convertToStringOptions(normalizeCityOptions(options))).toEqual([
    { value: null, label: 'Any city' },
    { value: convertToStringValue(normalizeCity(routeCity)), label: displayName },
    { value: JSON.stringify({ ...paris, country: null }), label: 'Paris' },
  ]);
});

test.each([
  [paris, paris],
  [
    { ...paris, nearYou: undefined },
    { ...paris, nearYou: null },
  ],
  [{ ...paris, lon: 0 }, null],
  [{ ...paris, displayName: '' }, null],
  [null, null],
])('through route parameters %j becomes %j', (city, result) => {
  expect(getCityInfoFromParams(getCitySearchParams(city))).toEqual(result);
});
