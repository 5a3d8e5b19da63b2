import { isRecord } from '@/core/errors';

import { MAJOR_CITIES, type MajorCity } from './majorCities';

export { MAJOR_CITIES };

/** A city as filters, routes and profiles carry it. */
export interface CityInfo {
  readonly displayName: string;
  readonly lat: number;
  readonly lon: number;
  /** Two letters, such as "US". */
  readonly country?: string | null;
  /** The place stands for the viewer's own surroundings, not for a chosen city. */
  readonly nearYou?: boolean | null;
}

/** A city in the parameters of a route or a search; all null for any city. */
interface CitySearchParams {
  readonly cityName: string | null;
  readonly lat: number | null;
  readonly lon: number | null;
  readonly country: string | null;
  readonly nearYou: boolean | null;
}

/** A choice of a select list; without a value it means any city. */
export interface CityOption {
  readonly value: CityInfo | null;
  readonly label: string;
}

/** The same choice for lists whose values are texts. */
export interface CityTextOption {
  readonly value: string | null;
  readonly label: string;
}

/** Reads a stored city, or the JSON text of one. */
export function parseCityInfo(value: unknown): CityInfo | null {
  const city = typeof value === 'string' ? parseJson(value) : value;
  if (!isRecord(city) || Array.isArray(city)) return null;

  const { displayName, lat, lon, country, nearYou } = city;
  if (typeof displayName !== 'string' || typeof lat !== 'number' || typeof lon !== 'number') return null;
  return {
    displayName,
    lat,
    lon,
    country: typeof country === 'string' ? country : null,
    nearYou: typeof nearYou === 'boolean' ? nearYou : false,
  };
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** Gives the fields that count, always in the same order: select lists compare cities by their JSON texts. */
export function normalizeCity(city: CityInfo): CityInfo;
export function normalizeCity(city: CityInfo | null | undefined): CityInfo | null | undefined;
export function normalizeCity(city: CityInfo | null | undefined): CityInfo | null | undefined {
  if (!city) return city;
  const { displayName, lat, lon, country, nearYou } = city;
  return { displayName, lat, lon, country: country || null, nearYou: nearYou || false };
}

export function normalizeOption(option: CityOption): CityOption {
  const { value, label } = option;
  return value && label ? { value: normalizeCity(value), label } : option;
}

export function normalizeCityOptions(options: readonly CityOption[]): readonly CityOption[];
export function normalizeCityOptions(
  options: readonly CityOption[] | null | undefined,
): readonly CityOption[] | null | undefined;
export function normalizeCityOptions(
  options: readonly CityOption[] | null | undefined,
): readonly CityOption[] | null | undefined {
  return options ? options.map(normalizeOption) : options;
}

export function convertToStringValue(city: CityInfo | null | undefined): string | null {
  return city ? JSON.stringify(city) : null;
}

export function convertToStringOption({ value, label }: CityOption): CityTextOption {
  return { value: label ? convertToStringValue(value) : null, label: String(label) };
}

export function convertToStringOptions(options: readonly CityOption[]): readonly CityTextOption[];
export function convertToStringOptions(
  options: readonly CityOption[] | null | undefined,
): readonly CityTextOption[] | null | undefined;
export function convertToStringOptions(
  options: readonly CityOption[] | null | undefined,
): readonly CityTextOption[] | null | undefined {
  return options ? options.map(convertToStringOption) : options;
}

export function getCitySearchParams(city: CityInfo | null | undefined): CitySearchParams {
  if (!city) return { cityName: null, lat: null, lon: null, country: null, nearYou: null };
  const { displayName, lat, lon, country, nearYou } = city;
  return { cityName: displayName, lat, lon, country: country ?? null, nearYou: nearYou ?? null };
}

/** A latitude or longitude of exactly 0 counts as missing. */
export function getCityInfoFromParams(params: Partial<CitySearchParams>): CityInfo | null {
  const { cityName, lat, lon, country, nearYou } = params;
  if (!cityName || !lat || !lon) return null;
  return {
    displayName: cityName,
    lat,
    lon,
    country: country ?? null,
    nearYou: typeof nearYou === 'boolean' ? nearYou : null,
  };
}

export function getTopCities(): readonly MajorCity[] {
  return MAJOR_CITIES;
}
