import { useEffect, useReducer } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useLatestRun } from '@/core/requests/useLatestRun';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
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
  const apiClient = useApiClient();
  const [{ data: found, loading, error }, actions] = useRequestReducer<FoundProfiles>();
  const begin = useLatestRun();
  const [tries, retry] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    if (!text) {
      actions.success({ typedText: '', searchProfiles: [] });
      return undefined;
    }
    const isLatest = begin();
    actions.start();
    fetchProfilesByName(apiClient, text, { isCreditSearch, fetchProfiles }).then(
      (searchProfiles) => {
        if (isLatest()) actions.success({ typedText: text, searchProfiles });
      },
      (failure: unknown) => {
        if (isLatest()) actions.fail(normalizeError(failure));
      },
    );
    return () => void begin();
  }, [actions, apiClient, begin, text, isCreditSearch, fetchProfiles, tries]);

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
    retry,
    /** The profiles for a text, whatever is shown. */
    find: async (typedText: string) =>
      build({ typedText, searchProfiles: await fetchProfilesByName(apiClient, typedText, options) }),
  };
}

function fetchProfilesByName(
  apiClient: ApiClient,
  text: string,
  { isCreditSearch, fetchProfiles }: Pick<ProfileNameSearchOptions, 'isCreditSearch' | 'fetchProfiles'>,
): Promise<readonly Profile[]> {
  const query = createProfileSearchQuery(text, isCreditSearch);
  return fetchProfiles?.(query) ?? fetchProfileNameSearch(apiClient, query);
}
