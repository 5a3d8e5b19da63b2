import { isRecord, normalizeError } from '@/core/errors';
import { config } from '@/core/settings/config';
import { getLocales } from '@/platform/device';

/** A city that the member picked from the place search. */
export interface CityDetail {
  readonly displayName: string;
  readonly locality: string;
  /** Short name of the state or province. */
  readonly region?: string;
  readonly regionFull?: string;
  /** Two letters, such as "US". */
  readonly country?: string;
  readonly countryFull?: string;
  readonly lat: number;
  readonly lon: number;
  readonly googlePlaceId: string;
}

export interface CitySuggestion {
  /** The id of the place. */
  readonly value: string;
  readonly label: string;
}

interface PlacePrediction {
  readonly place_id: string;
  readonly description: string;
  readonly types: readonly string[];
}

interface AddressComponent {
  readonly types: readonly string[];
  readonly long_name: string;
  readonly short_name: string;
}

interface PlaceDetails {
  readonly address_components?: readonly AddressComponent[];
  readonly geometry?: {
    readonly location?: { readonly lat: Coordinate; readonly lng: Coordinate };
  };
  readonly place_id?: string;
}

type Coordinate = number | (() => number);

/** The maps service refuses calls from browser pages; in development the stand-in answers for it. */
const PLACES_URL = config.stage === 'development' ? config.apiUrl : 'https://maps.googleapis.com';

export function fetchCitySuggestions(text: string): Promise<CitySuggestion[]> {
  return fetchPlaces('autocomplete', { input: text, types: '(cities)' }, ['OK', 'ZERO_RESULTS'], (answer) =>
    predictionsToCitySearchResult((answer.predictions ?? []) as PlacePrediction[]),
  );
}

/** Gives nothing for a place that is no city. */
export function fetchCityDetail(placeId: string): Promise<CityDetail | null> {
  return fetchPlaces('details', { place_id: placeId }, ['OK'], (answer) =>
    getCityInfo((answer.result ?? {}) as PlaceDetails),
  );
}

async function fetchPlaces<TResult>(
  service: 'autocomplete' | 'details',
  params: Readonly<Record<string, string>>,
  goodStatuses: readonly unknown[],
  read: (answer: Record<string, unknown>) => TResult,
): Promise<TResult> {
  const query = new URLSearchParams({ ...params, key: config.googleApiKey });
  try {
    const response = await fetch(`${PLACES_URL}/maps/api/place/${service}/json?${query}`, {
      credentials: 'omit',
    });
    const answer: unknown = await response.json();
    const status = isRecord(answer) ? answer.status : undefined;
    if (!goodStatuses.includes(status)) {
      throw new Error(`Google Places Service returned error status: ${String(status)}`);
    }
    return read(answer as Record<string, unknown>);
  } catch (error) {
    throw new Error(`There was a problem retrieving city info: ${normalizeError(error).message}`);
  }
}

export function predictionsToCitySearchResult(predictions: readonly PlacePrediction[]): CitySuggestion[] {
  return predictions
    .filter(({ types }) => types.includes('locality'))
    .map(({ place_id, description }) => ({
      value: place_id,
      label: description.replace(', United States', ''),
    }));
}

/** Reads the details of a place; nothing when it is no city or lies nowhere. */
export function getCityInfo(place: PlaceDetails): CityDetail | null {
  const address = readAddress(place.address_components ?? []);
  const location = place.geometry?.location;
  if (!address.locality || !location || !place.place_id) return null;

  return {
    displayName: getDisplayName(address.locality, address),
    ...address,
    locality: address.locality,
    lat: readCoordinate(location.lat),
    lon: readCoordinate(location.lng),
    googlePlaceId: place.place_id,
  };
}

type Address = Partial<Pick<CityDetail, 'locality' | 'region' | 'regionFull' | 'country' | 'countryFull'>>;

function readAddress(components: readonly AddressComponent[]): Address {
  let address: Address = {};
  for (const { types, long_name, short_name } of components) {
    switch (types[0]) {
      case 'locality':
      case 'colloquial_area':
        address = { ...address, locality: long_name };
        break;
      case 'administrative_area_level_1':
        address = { ...address, region: short_name, regionFull: long_name };
        break;
      case 'country':
        address = { ...address, country: short_name, countryFull: long_name };
    }
  }
  return address;
}

function getDisplayName(locality: string, { region, country, countryFull }: Address): string {
  if (country === 'US' && region) return `${locality}, ${region}`;
  const parts = [locality, country === 'CA' && region, countryFull];
  return parts.filter(Boolean).join(', ');
}

function readCoordinate(coordinate: Coordinate): number {
  return typeof coordinate === 'function' ? coordinate() : coordinate;
}

/** The region that the device is set to, such as "US". */
export function getRegionCode(): string | null {
  return getLocales().find(({ regionCode }) => regionCode)?.regionCode ?? null;
}

/** The search is ready at once; screens that lead to it may still wait for it. */
export async function preload(): Promise<void> {}
