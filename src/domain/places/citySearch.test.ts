import { fetchCityDetail, fetchCitySuggestions, getCityInfo } from './citySearch';

const part = (type: string, long: string, short = long) => ({
  types: type.split(' '),
  long_name: long,
  short_name: short,
});
const texas = part('administrative_area_level_1 political', 'Texas', 'TX');
const ontario = part('administrative_area_level_1 political', 'Ontario', 'ON');
const usa = part('country political', 'United States', 'US');
const canada = part('country political', 'Canada', 'CA');
const austin = part('locality political', 'Austin');
const place = { geometry: { location: { lat: 1, lng: () => 2 } }, place_id: 'p1' };

test.each([
  ['Austin, TX', [part('locality', 'Old Austin'), austin, texas, usa]],
  ['Austin, United States', [austin, usa]],
  ['Toronto, ON, Canada', [part('colloquial_area', 'Toronto'), ontario, canada]],
  ['Paris, France', [part('locality', 'Paris'), part('country', 'France', 'FR')]],
  ['Austin', [austin, texas]],
  [undefined, [part('political locality', 'Austin'), usa]],
])('a place is called %s', (displayName, address_components) => {
  expect(getCityInfo({ ...place, address_components })?.displayName).toBe(displayName);
});

test('a place without a position or an id is no city', () => {
  const address_components = [austin, texas, usa];
  expect(getCityInfo({ ...place, address_components })).toEqual({
    displayName: 'Austin, TX',
    locality: 'Austin',
    region: 'TX',
    regionFull: 'Texas',
    country: 'US',
    countryFull: 'United States',
    lat: 1,
    lon: 2,
    googlePlaceId: 'p1',
  });
  expect(getCityInfo({ ...place, address_components, geometry: {} })).toBeNull();
  expect(getCityInfo({ ...place, address_components, place_id: undefined })).toBeNull();
  expect(getCityInfo(place)).toBeNull();
});

describe('requests', () => {
  const answer = (body: unknown) => {
    const request = vi.fn(async (_url: string) => new Response(JSON.stringify(body)));
    vi.stubGlobal('fetch', request);
    return request;
  };
  afterEach(() => vi.unstubAllGlobals());

  test('a typed text is sent whole, and only cities are suggested', async () => {
    const request = answer({
      status: 'OK',
      predictions: [
        { place_id: 'p1', description: 'Austin, TX, United States', types: ['locality', 'political'] },
        { place_id: 'p2', description: 'Austria', types: ['country', 'political'] },
      ],
    });
    expect(await fetchCitySuggestions('a&key=b #+ =')).toEqual([{ value: 'p1', label: 'Austin, TX' }]);

    const query = new URL(request.mock.calls[0]![0]).searchParams;
    expect([...query.keys()]).toEqual(['input', 'types', 'key']);
    expect(query.get('input')).toBe('a&key=b #+ =');
  });

  test('finding nothing is no failure; every other status is', async () => {
    answer({ status: 'ZERO_RESULTS' });
    expect(await fetchCitySuggestions('x')).toEqual([]);
    await expect(fetchCityDetail('p1')).rejects.toThrow(
      'There was a problem retrieving city info: Google Places Service returned error status: ZERO_RESULTS',
    );
  });
});
