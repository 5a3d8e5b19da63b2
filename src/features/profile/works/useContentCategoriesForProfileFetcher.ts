import { useEffect, useRef } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { type RequestState, useRequestReducer } from '@/core/requests/useRequestReducer';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';
import { isApprovedGenre, isGlobalContentCategory } from '@/core/vocabulary/genres';

import {
  fetchRecentContentCategoriesForProfile,
  fetchTopContentCategoriesForProfile,
} from './profileGenreApi';

const FRESH_FOR = 300_000;

interface ProfileGenres {
  readonly profileSlug: string;
  readonly sort: 'recent' | 'top' | 'private';
}

/** The genres that a profile's works carry. A list fetched in the last minutes will do. */
export function useContentCategoriesForProfileFetcher({ profileSlug, sort }: ProfileGenres): {
  readonly req: RequestState<readonly string[]>;
  readonly refresh: () => void;
} {
  const apiClient = useApiClient();
  const store = useStore();
  const [req, actions] = useRequestReducer(getFreshSlugs(store.getState(), { profileSlug, sort }));
  const loadRef = useRef(0); // only the answer of the latest load counts

  const refresh = () => {
    const load = (loadRef.current += 1);
    const fresh = getFreshSlugs(store.getState(), { profileSlug, sort });
    if (fresh) {
      actions.success(fresh);
      return;
    }
    actions.reset();
    actions.start();
    fetchGenreSlugs(apiClient, { profileSlug, sort }).then(
      (slugs) => {
        store.setState((state) => storeSlugs(state, { profileSlug, sort }, slugs));
        if (loadRef.current === load) actions.success(slugs);
      },
      (error: unknown) => {
        if (loadRef.current === load) actions.fail(normalizeError(error));
      },
    );
  };

  useEffect(() => {
    refresh();
    return () => {
      loadRef.current += 1;
    };
    // `refresh` is new on every drawing: only another list starts a request.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [profileSlug, sort]);

  return { req, refresh };
}

async function fetchGenreSlugs(
  apiClient: ApiClient,
  { profileSlug, sort }: ProfileGenres,
): Promise<readonly string[]> {
  const params = { slug: profileSlug, limit: 20, approvedOnly: false, primaryOnly: true };
  const genres = await (sort === 'recent'
    ? fetchRecentContentCategoriesForProfile(apiClient, params)
    : fetchTopContentCategoriesForProfile(apiClient, { ...params, isPrivate: sort === 'private' }));
  return genres
    .map(({ contentCategory }) => contentCategory.slug)
    .filter((slug) => isApprovedGenre(slug) && !isGlobalContentCategory(slug));
}

function getFreshSlugs(state: StoreState, { profileSlug, sort }: ProfileGenres): readonly string[] | null {
  const entry = getOwn(getOwn(state.profileTopContentCategoriesBySlug, profileSlug), sort);
  return entry && Date.now() - entry.dateRefreshed < FRESH_FOR ? entry.slugs : null;
}

function storeSlugs(
  { profileTopContentCategoriesBySlug: stored }: StoreState,
  { profileSlug, sort }: ProfileGenres,
  slugs: readonly string[],
): Partial<StoreState> {
  const ofProfile = { ...getOwn(stored, profileSlug), [sort]: { dateRefreshed: Date.now(), slugs } };
  return { profileTopContentCategoriesBySlug: { ...stored, [profileSlug]: ofProfile } };
}
