import type { ApiClient } from '@/core/api/ApiClient';
import type { RequestState } from '@/core/requests/useRequestReducer';
import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { getOwn } from '@/core/store/keyedRecord';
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
export function useContentCategoriesForProfileFetcher(genres: ProfileGenres): {
  readonly req: RequestState<readonly string[]>;
  readonly refresh: () => Promise<void>;
} {
  const { profileSlug, sort } = genres;
  const { data, loading, error, refresh } = useStoredFetcher({
    subject: `${profileSlug}/${sort}`,
    read: (state) => getOwn(getOwn(state.profileTopContentCategoriesBySlug, profileSlug), sort),
    isEnough: ({ dateRefreshed }) => Date.now() - dateRefreshed < FRESH_FOR,
    revalidate: false,
    async load(apiClient) {
      const slugs = await fetchGenreSlugs(apiClient, genres);
      return (state) => storeSlugs(state, genres, slugs);
    },
  });
  return {
    req: { loading, error, data: data && data.slugs },
    refresh: () => refresh({ revalidate: false }),
  };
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

function storeSlugs(
  { profileTopContentCategoriesBySlug: stored }: StoreState,
  { profileSlug, sort }: ProfileGenres,
  slugs: readonly string[],
): Partial<StoreState> {
  const ofProfile = { ...getOwn(stored, profileSlug), [sort]: { dateRefreshed: Date.now(), slugs } };
  return { profileTopContentCategoriesBySlug: { ...stored, [profileSlug]: ofProfile } };
}
