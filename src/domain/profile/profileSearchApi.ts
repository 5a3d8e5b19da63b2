import type { ApiClient } from '@/core/api/ApiClient';
import { tidyBlanks } from '@/core/texts/strings';

import {
  buildProfileSearchResults,
  type ProfileSearchCandidates,
  type ProfileSearchEntry,
} from './buildProfileSearchResults';
import type { Profile } from './profile';

export interface ProfileSearchQuery {
  readonly search: string;
  /** The member looks for somebody to credit. */
  readonly isCreditSearch: boolean;
  readonly limit: number;
}

export interface FoundProfiles {
  readonly typedText: string;
  readonly searchProfiles: readonly Profile[];
}

interface SearchOptions extends ProfileSearchCandidates {
  readonly search: string;
  readonly viewerCityName?: string | null;
  readonly isCreditSearch?: boolean;
  /** Shows the people known already while nothing is typed. */
  readonly showEmptyResults?: boolean;
  readonly fetchProfiles?: (apiClient: ApiClient, query: ProfileSearchQuery) => Promise<readonly Profile[]>;
  readonly buildResults?: (found: FoundProfiles) => ProfileSearchEntry[];
}

export const createProfileSearchQuery = (search: string, isCreditSearch = false): ProfileSearchQuery => ({
  search,
  isCreditSearch,
  limit: 50,
});

/** Finds members by a part of their name; an empty text never reaches the service. */
export async function searchProfilesByName(
  apiClient: ApiClient,
  options: SearchOptions,
): Promise<ProfileSearchEntry[]> {
  const { isCreditSearch, showEmptyResults, fetchProfiles = fetchProfileNameSearch } = options;
  const search = tidyBlanks(options.search);
  const buildResults =
    options.buildResults ?? ((found: FoundProfiles) => buildProfileSearchResults({ ...options, ...found }));
  if (!search) return showEmptyResults ? buildResults({ typedText: '', searchProfiles: [] }) : [];

  const searchProfiles = await fetchProfiles(apiClient, createProfileSearchQuery(search, isCreditSearch));
  return buildResults({ typedText: search, searchProfiles });
}

export function fetchProfileNameSearch(apiClient: ApiClient, query: ProfileSearchQuery): Promise<Profile[]> {
  return fetchNames(apiClient, '/v2/profile-search/by-name', query);
}

export function fetchAgencyNameSearch(apiClient: ApiClient, query: ProfileSearchQuery): Promise<Profile[]> {
  return fetchNames(apiClient, '/v2/agency-search/by-name', query);
}

async function fetchNames(apiClient: ApiClient, path: string, query: ProfileSearchQuery): Promise<Profile[]> {
  const { records } = await apiClient.getRequiredRecordsWithContext<Profile>(path, 'profile', { ...query });
  return records;
}
