import { useEffect, useEffectEvent } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { useFetcher } from '@/core/requests/useFetcher';
import { tidyBlanks } from '@/core/texts/strings';
import {
  buildProfileSearchResults,
  type ProfileSearchCandidates,
  type ProfileSearchEntry,
} from '@/domain/profile/buildProfileSearchResults';
import type { Profile } from '@/domain/profile/profile';
import {
  createProfileSearchQuery,
  fetchProfileNameSearch,
  type FoundProfiles,
  type ProfileSearchQuery,
} from '@/domain/profile/profileSearchApi';

interface ProfileNameSearchOptions extends ProfileSearchCandidates {
  readonly text: string;
  readonly viewer?: Pick<Profile, 'cityName'> | null;
  readonly isCreditSearch?: boolean;
  /** Shows the people known already while nothing is typed. */
  readonly showEmptyResults?: boolean;
  /** A function that keeps its identity: another one searches anew. */
  readonly fetchProfiles?: (query: ProfileSearchQuery) => Promise<readonly Profile[]>;
  readonly buildResults?: (found: FoundProfiles) => ProfileSearchEntry[];
}

/** The profiles whose names match what the member types. The last results stay while the next ones are on their way. */
export function useProfileNameSearch(options: ProfileNameSearchOptions) {
  const { viewer, isCreditSearch, showEmptyResults, fetchProfiles, maxResults = 4 } = options;
  const text = tidyBlanks(options.text);
  const isEmpty = text === '';
  const apiClient = useApiClient();
  const query = { text, isCreditSearch, fetchProfiles };
  const { req, refresh, actions } = useFetcher(fetchProfilesByName, query, { enabled: !isEmpty });
  const { data: found, loading, error } = req;

  const clear = useEffectEvent(() => actions.success({ typedText: '', searchProfiles: [] }));
  useEffect(() => {
    if (isEmpty) clear();
  }, [isEmpty]);

  const build =
    options.buildResults ??
    ((input: FoundProfiles) =>
      buildProfileSearchResults({ ...options, ...input, maxResults, viewerCityName: viewer?.cityName }));
  const isShown = found && (found.typedText || showEmptyResults);
  return {
    results: isShown ? build(found) : found && [],
    displayText: found?.typedText ?? '',
    loading,
    error,
    retry: refresh,
    /** The profiles for a text, whatever is shown. */
    find: async (typedText: string) =>
      build(await fetchProfilesByName(apiClient, { ...query, text: typedText })),
  };
}

async function fetchProfilesByName(
  apiClient: ApiClient,
  options: Pick<ProfileNameSearchOptions, 'text' | 'isCreditSearch' | 'fetchProfiles'>,
): Promise<FoundProfiles> {
  const query = createProfileSearchQuery(options.text, options.isCreditSearch);
  const searchProfiles = await (options.fetchProfiles?.(query) ?? fetchProfileNameSearch(apiClient, query));
  return { typedText: options.text, searchProfiles };
}
