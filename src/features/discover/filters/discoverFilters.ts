import { isApprovedGenre } from '@/core/vocabulary/genres';
import {
  AGENCY_SPECIALTY,
  BRAND_SPECIALTY,
  BUSINESS_SPECIALTY,
  isApprovedSpecialty,
} from '@/domain/specialties/specialties';
import { readNumber, readText } from '@/navigation/readParams';

import { parsePlaceFilters, type PlaceFilters, readWords } from './placeFilters';

/** Whom a search for members looks for. Null is no filter; routes carry the whole record. */
export type DiscoverFilters = PlaceFilters & {
  /** A new value searches again; it is no filter. */
  readonly refreshKey: string | null;
  readonly search: string | null;
  readonly specialtyId: number | null;
  readonly specialtyName: string | null;
  readonly cityId: number | null;
  readonly profileLevels: string | null;
  readonly profileType: 'creative' | 'organization' | null;
  /** Kinds of organisations, with commas between them. */
  readonly orgTypes: string | null;
  readonly genre: string | null;
  readonly workPreferences: string | null;
  readonly gender: string | null;
  readonly over18: string | null;
  readonly agencyRepresented: string | null;
  readonly instagramVerified: string | null;
  readonly eyeColor: string | null;
  readonly skinTone: string | null;
  readonly height: string | null;
  readonly digitalsCount: number | null;
  readonly hasIntroVideo: string | null;
  readonly hasWalkVideo: string | null;
  readonly instagramFollowerCount: string | null;
  readonly notable: string | null;
  readonly maxDistanceMiles: string | null;
  /** How much it counts that somebody says which work they look for. */
  readonly workPreferencesBoost: number | null;
  readonly sort: 'default' | 'alphabetical' | null;
};

/** The `specialtyName` that finds businesses of each kind. */
export const BRANDS_AND_AGENCIES = [BRAND_SPECIALTY, AGENCY_SPECIALTY, BUSINESS_SPECIALTY].join(',');

export const DEFAULT_DISCOVER_FILTERS: DiscoverFilters = {
  refreshKey: null,
  search: null,
  specialtyId: null,
  specialtyName: null,
  cityId: null,
  cityName: null,
  profileLevels: null,
  profileType: null,
  orgTypes: null,
  genre: null,
  workPreferences: null,
  gender: null,
  over18: null,
  agencyRepresented: null,
  instagramVerified: null,
  eyeColor: null,
  skinTone: null,
  height: null,
  digitalsCount: null,
  hasIntroVideo: null,
  hasWalkVideo: null,
  instagramFollowerCount: null,
  notable: null,
  maxDistanceMiles: null,
  lat: null,
  lon: null,
  country: null,
  nearYou: null,
  workPreferencesBoost: null,
  sort: null,
};

const PLAIN_TEXTS = [
  'profileLevels',
  'orgTypes',
  'over18',
  'agencyRepresented',
  'instagramVerified',
  'eyeColor',
  'skinTone',
  'height',
  'hasIntroVideo',
  'hasWalkVideo',
  'instagramFollowerCount',
  'notable',
  'maxDistanceMiles',
] as const;

interface Params {
  readonly [name: string]: unknown;
}

/** Reads a search for members from a route. */
export function parseDiscoverFilters(
  params: Params,
  defaults: DiscoverFilters = DEFAULT_DISCOVER_FILTERS,
): DiscoverFilters {
  const { genre, profileType, gender, digitalsCount } = params;
  const search = readWords(params.search) ?? defaults.search ?? readWords(params.q);
  const isSpecialty = search !== null && isApprovedSpecialty(search);
  const texts = PLAIN_TEXTS.map((name) => [name, isText(params[name]) ? params[name] : defaults[name]]);

  // The defaults give the record its order, which the keys of stored lists depend on.
  return {
    ...defaults,
    ...(Object.fromEntries(texts) as Pick<DiscoverFilters, (typeof PLAIN_TEXTS)[number]>),
    ...parsePlaceFilters(params, defaults),
    refreshKey: params.refreshKey ? readText(params.refreshKey) : defaults.refreshKey,
    search: isSpecialty ? null : search,
    specialtyId: readNumber(params.specialtyId) || null,
    specialtyName: isSpecialty ? search : (readWords(params.specialtyName) ?? defaults.specialtyName),
    cityId: readNumber(params.cityId) || null,
    genre: isApprovedGenre(genre) ? genre : defaults.genre,
    workPreferences: [params.workPreferences, params.payment].find(isText) ?? defaults.workPreferences,
    profileType:
      profileType === 'creative' || profileType === 'organization' ? profileType : defaults.profileType,
    gender: isText(gender) && gender.trim() ? gender : defaults.gender,
    digitalsCount: readNumber(digitalsCount) ?? defaults.digitalsCount,
    workPreferencesBoost: readNumber(params.workPreferencesBoost) || defaults.workPreferencesBoost,
    sort: parseSearchProfilesSort(params.sort) ?? defaults.sort,
  };
}

export function parseSearchProfilesSort(value: unknown): DiscoverFilters['sort'] {
  return value === 'default' || value === 'alphabetical' ? value : null;
}

const isText = (value: unknown): value is string => typeof value === 'string';

/** How many fields differ from the defaults. */
export function countDiscoverFilters(
  filters: DiscoverFilters,
  defaults: DiscoverFilters = DEFAULT_DISCOVER_FILTERS,
): number {
  const names = Object.keys(defaults) as (keyof DiscoverFilters)[];
  return names.filter((name) => name !== 'refreshKey' && filters[name] !== defaults[name]).length;
}
