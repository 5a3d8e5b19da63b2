/** A real city, as the service and the place search name it. */
export interface City {
  readonly locality: string;
  /** Short and long name of its state or province, where addresses carry one. */
  readonly region?: readonly [string, string];
  readonly country: string;
  readonly countryFull: string;
  readonly lat: number;
  readonly lon: number;
}

const city = (
  locality: string,
  country: string,
  countryFull: string,
  lat: number,
  lon: number,
  region?: readonly [string, string],
): City => ({ locality, region, country, countryFull, lat, lon });

export const CITIES: readonly City[] = [
  city('New York', 'US', 'United States', 40.7127837, -74.0059413, ['NY', 'New York']),
  city('Los Angeles', 'US', 'United States', 34.052235, -118.243683, ['CA', 'California']),
  city('Chicago', 'US', 'United States', 41.881832, -87.623177, ['IL', 'Illinois']),
  city('Miami', 'US', 'United States', 25.761681, -80.191788, ['FL', 'Florida']),
  city('Austin', 'US', 'United States', 30.266666, -97.73333, ['TX', 'Texas']),
  city('Portland', 'US', 'United States', 45.523064, -122.676483, ['OR', 'Oregon']),
  city('New Orleans', 'US', 'United States', 29.951065, -90.071533, ['LA', 'Louisiana']),
  city('Toronto', 'CA', 'Canada', 43.65107, -79.347015, ['ON', 'Ontario']),
  city('Montreal', 'CA', 'Canada', 45.508888, -73.561668, ['QC', 'Quebec']),
  city('Lisbon', 'PT', 'Portugal', 38.722252, -9.139337),
  city('Porto', 'PT', 'Portugal', 41.157944, -8.629105),
  city('London', 'GB', 'United Kingdom', 51.509865, -0.118092),
  city('Edinburgh', 'GB', 'United Kingdom', 55.953252, -3.188267),
  city('Dublin', 'IE', 'Ireland', 53.349805, -6.26031),
  city('Paris', 'FR', 'France', 48.864716, 2.349014),
  city('Marseille', 'FR', 'France', 43.296482, 5.36978),
  city('Berlin', 'DE', 'Germany', 52.520007, 13.404954),
  city('Hamburg', 'DE', 'Germany', 53.551085, 9.993682),
  city('Milan', 'IT', 'Italy', 45.464664, 9.18854),
  city('Madrid', 'ES', 'Spain', 40.416775, -3.70379),
  city('Barcelona', 'ES', 'Spain', 41.390205, 2.154007),
  city('Amsterdam', 'NL', 'Netherlands', 52.367573, 4.904139),
  city('Antwerp', 'BE', 'Belgium', 51.219448, 4.402464),
  city('Copenhagen', 'DK', 'Denmark', 55.676097, 12.568337),
  city('Stockholm', 'SE', 'Sweden', 59.329323, 18.068581),
  city('Oslo', 'NO', 'Norway', 59.913868, 10.752245),
  city('Helsinki', 'FI', 'Finland', 60.169856, 24.938379),
  city('Warsaw', 'PL', 'Poland', 52.229676, 21.012229),
  city('Prague', 'CZ', 'Czechia', 50.075538, 14.4378),
  city('Istanbul', 'TR', 'Turkey', 41.015137, 28.97953),
  city('Casablanca', 'MA', 'Morocco', 33.57311, -7.589843),
  city('Lagos', 'NG', 'Nigeria', 6.524379, 3.379206),
  city('Accra', 'GH', 'Ghana', 5.603717, -0.186964),
  city('Nairobi', 'KE', 'Kenya', -1.292066, 36.821946),
  city('Cape Town', 'ZA', 'South Africa', -33.924869, 18.424055),
  city('Mumbai', 'IN', 'India', 19.075984, 72.877656),
  city('Tokyo', 'JP', 'Japan', 35.652832, 139.839478),
  city('Seoul', 'KR', 'South Korea', 37.5326, 127.024612),
  city('Singapore', 'SG', 'Singapore', 1.29027, 103.851959),
  city('Sydney', 'AU', 'Australia', -33.86882, 151.209296),
  city('Mexico City', 'MX', 'Mexico', 19.432608, -99.133209),
  city('Bogotá', 'CO', 'Colombia', 4.624335, -74.063644),
  city('São Paulo', 'BR', 'Brazil', -23.533773, -46.62529),
  city('Buenos Aires', 'AR', 'Argentina', -34.603722, -58.381592),
];

const byLocality = new Map(CITIES.map((one) => [one.locality, one]));

export function getCity(locality: string): City {
  const found = byLocality.get(locality);
  if (!found) throw new Error(`No city is called "${locality}"`);
  return found;
}

export function getCityName({ locality, region, country, countryFull }: City): string {
  if (region && country === 'US') return `${locality}, ${region[0]}`;
  if (region) return `${locality}, ${region[0]}, ${countryFull}`;
  return `${locality}, ${countryFull}`;
}
