import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { isUnanswered } from '@/core/api/ApiError';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useLatestRun } from '@/core/requests/useLatestRun';
import { type RequestState, useRequestReducer } from '@/core/requests/useRequestReducer';
import { getViewerProfile } from '@/core/session/session';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { updateProfilesBySlugStoreState } from '@/core/store/profileStore';
import { useStore } from '@/core/store/store';
import { reportError } from '@/core/tracking/reportError';
import type { Profile } from '@/domain/profile/profile';
import { searchProfilesByName } from '@/domain/profile/profileSearchApi';
import { useRecentCollaborators } from '@/features/people/search/useRecentCollaborators';

import { searchProfiles } from '../searchProfiles';
import { combineSearchResults, createHistoryResult, type OmniSearchResult } from './omniSearchResults';
import { fetchRecentSearches } from './searchHistory';

const MAX_RESULTS = 4;
const RETRY_MS = 3000;

type Results = readonly OmniSearchResult[];

interface SearchResultsFetcher {
  readonly req: RequestState<Results>;
  /** What was found for a text before: it shows at once when the member comes back to it. */
  readonly knownResults: ReadonlyMap<string, Results>;
  readonly refresh: (search: string) => Promise<void>;
}

/** What the search box lists for a text. Who is found by name shows first; the wider search takes longer. */
export function useSearchResultsFetcher({ enabled }: { readonly enabled: boolean }): SearchResultsFetcher {
  const apiClient = useApiClient();
  const store = useStore();
  const viewer = getViewerProfile(useSessionOrNull());
  const collabs = useRecentCollaborators(enabled ? viewer?.slug : null);
  const [req, actions] = useRequestReducer<Results>();
  const [knownResults, setKnownResults] = useState<ReadonlyMap<string, Results>>(new Map());
  const begin = useLatestRun();
  const searchRef = useRef('');

  async function refresh(search: string) {
    if (!viewer) return;
    searchRef.current = search;
    const isLatest = begin();
    actions.start();

    if (!search) {
      const entries = await fetchRecentSearches(apiClient, viewer).catch(normalizeError);
      if (!isLatest()) return;
      if (entries instanceof Error) actions.fail(entries);
      else finish(search, entries.map(createHistoryResult));
      return;
    }

    const names = searchProfilesByName(apiClient, {
      search,
      collabs,
      excludeBlocked: true,
      viewerCityName: viewer.cityName,
      isCreditSearch: true,
      maxResults: MAX_RESULTS,
    }).catch(() => null);
    const general = searchInGeneral(apiClient, search).catch(normalizeError);
    const combine = (generalResults: readonly Profile[] | null, nameResults: Awaited<typeof names>) =>
      combineSearchResults({
        search,
        nameResults: nameResults ?? [],
        generalResults,
        includeGenres: true,
        includePhotos: true,
      });

    const nameResults = await names;
    if (!isLatest()) return;
    if (nameResults?.length) show(combine(null, nameResults));

    const generalResults = await general;
    if (generalResults instanceof Error && !nameResults) reportError(generalResults);
    if (!isLatest()) return;
    if (!(generalResults instanceof Error)) finish(search, combine(generalResults, nameResults));
    else if (nameResults) show(combine(null, nameResults));
    else actions.fail(generalResults);
  }

  function show(results: Results) {
    // The profile that the member chooses opens with what is known of it. Collaborators are as old as the open box.
    const profiles = results.flatMap((result) => getProfile(result) ?? []);
    store.setState((state) => updateProfilesBySlugStoreState(state, profiles, 'older'));
    actions.success(results);
  }

  function finish(search: string, results: Results) {
    setKnownResults((known) => new Map(known).set(search, results));
    show(results);
  }

  // The list has no room for errors: without a network it waits, and has to notice when there is one again.
  const outage = enabled && !req.loading && isUnanswered(req.error) ? req.error : null;
  const askAgain = useEffectEvent(() => void refresh(searchRef.current));
  useEffect(() => {
    if (!outage) return undefined;
    const timer = setTimeout(() => askAgain(), RETRY_MS);
    return () => clearTimeout(timer);
  }, [outage]);

  return { req, knownResults, refresh };
}

async function searchInGeneral(apiClient: ApiClient, search: string): Promise<Profile[]> {
  const { data } = await searchProfiles(apiClient, { search, offset: 0, limit: MAX_RESULTS });
  return data.map(({ profile }) => profile);
}

const getProfile = (result: OmniSearchResult) =>
  result.type === 'member' ? result.profile : result.type === 'history' ? result.entry.profile : null;
