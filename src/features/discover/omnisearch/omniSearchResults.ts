import { t } from '@/core/texts/translations';
import {
  type GenreSlug,
  getApprovedGenreOptions,
  getContentCategoryTitleFromSlug,
  isApprovedGenre,
} from '@/core/vocabulary/genres';
import { MAJOR_CITIES } from '@/domain/places/cities';
import type { Profile } from '@/domain/profile/profile';
import { getTopSearchSpecialtyOptions } from '@/domain/specialties/specialties';

import type { SearchEntry } from './searchHistory';

/** An entry of the search box's list. */
export type OmniSearchResult = { readonly id: string } & (
  | { readonly type: 'member'; readonly profile: Profile }
  | { readonly type: 'genre'; readonly genre: GenreSlug }
  | { readonly type: 'specialty'; readonly specialtyName: string }
  | { readonly type: 'city'; readonly cityName: string }
  /** All people, or all photos, that the text finds. */
  | { readonly type: 'members' | 'works'; readonly search: string }
  | { readonly type: 'history'; readonly entry: SearchEntry }
);

interface FoundResults {
  readonly search: string;
  readonly nameResults: readonly { readonly profile: Profile }[];
  /** Null until the general search has answered. */
  readonly generalResults: readonly Profile[] | null;
  readonly includeGenres: boolean;
  readonly includePhotos: boolean;
}

const MAX_RESULTS = 4;
/** How many found by name stay ahead of the general search. */
const MAX_FIRST_NAMES = 2;
const SHORT_SHORTCUTS = ['ny', 'la', 'ai'];

/** One short list of what two searches found, with a way on to everything that the text finds. */
export function combineSearchResults(found: FoundResults): OmniSearchResult[] {
  const { search, nameResults, generalResults, includeGenres, includePhotos } = found;
  const names = nameResults.map(({ profile }) => createMemberResult(profile));
  const knownIds = new Set(nameResults.map(({ profile }) => profile.id));
  const others = (generalResults ?? []).filter(({ id }) => !knownIds.has(id) && knownIds.add(id));
  const isNameListWhole = generalResults?.length === 0;

  const shortcut = findShortcut(search, includeGenres);
  const best = [
    ...(shortcut ? [shortcut] : []),
    ...(isNameListWhole ? names : names.slice(0, MAX_FIRST_NAMES)),
    ...others.map(createMemberResult),
  ].slice(0, MAX_RESULTS);
  return [
    ...best,
    ...(best.length > 0 && generalResults ? [createSearchResult('members', search)] : []),
    ...(includePhotos ? [createSearchResult('works', search)] : []),
  ];
}

const createMemberResult = (profile: Profile): OmniSearchResult => ({
  id: `profile-${profile.id}`,
  type: 'member',
  profile,
});

export function createSearchResult(type: 'members' | 'works', search: string): OmniSearchResult {
  return { id: type === 'works' ? `search-works-${search}` : `search-${search}`, type, search };
}

export const createHistoryResult = (entry: SearchEntry): OmniSearchResult => ({
  id: `history-${entry.id}`,
  type: 'history',
  entry,
});

/** The genre, trade or city whose name the member is typing. */
function findShortcut(search: string, includeGenres: boolean): OmniSearchResult | null {
  if (search.length < 3 && !SHORT_SHORTCUTS.includes(search)) return null;
  const typed = search.toLowerCase();
  const isTyped = (name: string) => name.toLowerCase().startsWith(typed);

  const genre = includeGenres && getApprovedGenreOptions().find(({ label }) => isTyped(label));
  if (genre) return { id: `genre-${genre.value}`, type: 'genre', genre: genre.value };
  const specialty = getTopSearchSpecialtyOptions().find(({ label }) => isTyped(label));
  if (specialty) {
    return { id: `specialty-${specialty.value}`, type: 'specialty', specialtyName: specialty.value };
  }
  const city = MAJOR_CITIES.find(
    ({ displayName, aliases }) => isTyped(displayName) || aliases?.some(isTyped),
  );
  return city ? { id: `city-${city.displayName}`, type: 'city', cityName: city.displayName } : null;
}

export function getTextLabelFromResult(result: OmniSearchResult): string {
  switch (result.type) {
    case 'member':
      return result.profile.fullName;
    case 'genre':
      return getContentCategoryTitleFromSlug(result.genre);
    case 'specialty':
      return result.specialtyName;
    case 'city':
      return result.cityName;
    case 'members':
      return t('allMembersMatching', { search: result.search });
    case 'works':
      return t('allPhotosMatching', { search: result.search });
    case 'history':
      return getEntryLabel(result.entry);
  }
}

function getEntryLabel({ profile, query, location, specialtyName }: SearchEntry): string {
  if (profile) return profile.fullName;
  const subject = isApprovedGenre(query) ? getContentCategoryTitleFromSlug(query) : query;
  return [subject, location, specialtyName].filter(Boolean).join(', ');
}
