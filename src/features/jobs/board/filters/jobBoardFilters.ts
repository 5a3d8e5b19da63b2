import { getContentCategoryTitleFromSlug, isApprovedGenre } from '@/core/vocabulary/genres';
import { parsePlaceFilters, type PlaceFilters, readWords } from '@/features/discover/filters/placeFilters';
import { readNumber, readText } from '@/navigation/readParams';

/** What the job board shows. Null is no filter. */
export type JobBoardFilters = PlaceFilters & {
  /** A new value loads the board again; it is no filter. */
  readonly refreshKey: string | null;
  readonly seekingSpecialtyName: string | null;
  readonly genre: string | null;
  readonly preferGender: string | null;
  readonly payment: 'paid' | 'unpaid' | null;
  readonly maxDistanceMiles: number | null;
};

export const DEFAULT_JOB_BOARD_FILTERS: JobBoardFilters = {
  refreshKey: null,
  seekingSpecialtyName: null,
  genre: null,
  preferGender: null,
  payment: null,
  maxDistanceMiles: null,
  cityName: null,
  lat: null,
  lon: null,
  country: null,
  nearYou: null,
};

interface Params {
  readonly [name: string]: unknown;
}

/** Reads the filters of the board from its route; what makes no sense is left to the defaults. */
export function parseJobBoardFilters(
  params: Params,
  defaults: JobBoardFilters = DEFAULT_JOB_BOARD_FILTERS,
): JobBoardFilters {
  const { payment, genre } = params;
  return {
    refreshKey: params.refreshKey ? readText(params.refreshKey) : defaults.refreshKey,
    seekingSpecialtyName: readWords(params.seekingSpecialtyName) ?? defaults.seekingSpecialtyName,
    genre: isApprovedGenre(genre) ? genre : defaults.genre,
    preferGender: readWords(params.preferGender) ?? defaults.preferGender,
    payment: payment === 'paid' || payment === 'unpaid' ? payment : null,
    maxDistanceMiles: readNumber(params.maxDistanceMiles) || defaults.maxDistanceMiles,
    ...parsePlaceFilters(params, defaults),
  };
}

/** How many fields differ from the defaults. */
export function countJobBoardFilters(
  filters: JobBoardFilters,
  defaults: JobBoardFilters = DEFAULT_JOB_BOARD_FILTERS,
): number {
  const names = Object.keys(defaults) as (keyof JobBoardFilters)[];
  return names.filter((name) => name !== 'refreshKey' && filters[name] !== defaults[name]).length;
}

/** "Model, Lisbon, Fashion, paid" */
export function renderJobBoardFilterString(filters: JobBoardFilters): string {
  const { seekingSpecialtyName, cityName, genre, payment } = filters;
  const genreTitle = genre && getContentCategoryTitleFromSlug(genre);
  return [seekingSpecialtyName, cityName, genreTitle, payment].filter(Boolean).join(', ');
}
