import { readFlag, readNumber } from '@/navigation/readParams';

interface Params {
  readonly [name: string]: unknown;
}

/** A place in filters: its fields are set and cleared together. */
export type PlaceFilters = {
  readonly cityName: string | null;
  readonly lat: number | null;
  readonly lon: number | null;
  readonly country: string | null;
  /** The place is the viewer's own city. */
  readonly nearYou: boolean | null;
};

const ANYWHERE: PlaceFilters = { cityName: null, lat: null, lon: null, country: null, nearYou: null };

/** Reads a place from a route. Only by the word "any" can a link ask for no place where the defaults name one. */
export function parsePlaceFilters(params: Params, defaults: PlaceFilters): PlaceFilters {
  if (params.cityName === 'any') return ANYWHERE;
  return {
    cityName: readWords(params.cityName) ?? defaults.cityName,
    lat: readNumber(params.lat) || defaults.lat,
    lon: readNumber(params.lon) || defaults.lon,
    country: readWords(params.country)?.trim() || defaults.country,
    nearYou: readFlag(params.nearYou) ?? defaults.nearYou,
  };
}

/** Takes a text that says something; filters are no numbers. */
export const readWords = (value: unknown) => (typeof value === 'string' && value !== '' ? value : null);
