import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { distinctBy } from '@/core/lists';
import { reportError } from '@/core/tracking/reportError';
import type { Profile } from '@/domain/profile/profile';
import { isApprovedSpecialty } from '@/domain/specialties/specialties';

/** One of a member's searches, as the service remembers it. */
export interface SearchEntry {
  readonly id: number;
  /** A profile that was opened, a search for people, or one for photos. */
  readonly searchType: 'member' | 'members' | 'works';
  readonly profile?: Profile | null;
  /** What was typed, or the slug of a genre. */
  readonly query?: string | null;
  readonly location?: string | null;
  readonly specialtyName?: string | null;
}

export type SearchRecord =
  | { readonly searchType: 'member'; readonly searchedProfileId: number }
  | { readonly searchType: 'works'; readonly query: string }
  | {
      readonly searchType: 'members';
      readonly query?: string;
      readonly location?: string;
      readonly specialtyName?: string;
    };

const MAX_RECENT = 20;

/** The last searches of a profile, each of them once. One for everybody has no words to offer again. */
export async function fetchRecentSearches(
  apiClient: ApiClient,
  { slug }: { readonly slug: string },
): Promise<SearchEntry[]> {
  const entries = await apiClient.getRequiredRecords<SearchEntry>(
    apiPath`/v2/profiles/${slug}/recent-searches`,
    'searchEntry',
    { limit: MAX_RECENT },
  );
  const named = entries.filter(({ profile, query, location, specialtyName }) =>
    [profile, query, location, specialtyName].some(Boolean),
  );
  return distinctBy(named.map(withSpecialty), getSearchKey);
}

/** Who typed the name of a trade looked for the people who have it. */
function withSpecialty(entry: SearchEntry): SearchEntry {
  const { searchType, query, specialtyName } = entry;
  return searchType === 'members' && query && !specialtyName && isApprovedSpecialty(query)
    ? { ...entry, specialtyName: query, query: null }
    : entry;
}

function getSearchKey({ searchType, profile, query, location, specialtyName }: SearchEntry) {
  if (profile) return profile.id;
  return JSON.stringify([searchType, query ?? null, location ?? null, specialtyName ?? null]);
}

/** Remembers a search. Nobody waits for it, and nobody misses it when it fails. */
export async function recordSearch(apiClient: ApiClient, search: SearchRecord): Promise<void> {
  try {
    await apiClient.post('/v2/record-search', search);
  } catch (error) {
    console.error('Record search failed', error);
    reportError(error);
  }
}
