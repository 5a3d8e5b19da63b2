import { useApiClient } from '@/core/AppContext';
import { isSensitiveContentProhibitedPlatform } from '@/core/settings/thisPlatform';
import { isSensitiveContentGenre } from '@/core/vocabulary/genres';
import type { ProfileWithWork } from '@/domain/profile/profileCollections';
import { useProfileWithWorksListFetcher } from '@/domain/profile/useProfileListFetcher';
import { useTopApprovedGenresFetcher } from '@/features/photos/genres/useTopApprovedGenresFetcher';
import { leavesOutSensitive } from '@/features/safety/sensitive-content/leavesOutSensitive';
import { useRefocused } from '@/navigation/focus';
import { useIsNewVisit } from '@/navigation/useIsNewVisit';
import type { PaginatedFetcherResult } from '@/ui/lists/usePaginatedFetcher';

import type { DiscoverFilters } from '../filters/discoverFilters';
import { searchProfiles, type SearchProfilesParams } from '../searchProfiles';

const COLLECTION_ID = 'discover/search';

export interface DiscoverSearchResults {
  readonly fetcher: PaginatedFetcherResult<ProfileWithWork>;
  readonly collectionId: string;
  readonly excludeSensitiveContent: boolean;
}

interface DiscoverSearchInputs {
  readonly filters: DiscoverFilters;
  /** Laid over what the filters ask for. */
  readonly searchParams?: SearchProfilesParams;
  /** `false` waits with the search. */
  readonly enabled?: boolean;
}

/** The members who fit the filters, page by page. Coming back to the screen shows the same ones in the same order. */
export function useDiscoverSearchResults(inputs: DiscoverSearchInputs): DiscoverSearchResults {
  const { filters, searchParams, enabled = true } = inputs;
  const apiClient = useApiClient();
  const isNewVisit = useIsNewVisit();
  const excludeSensitiveContent = useExcludesSensitiveContent(filters.genre, enabled);
  const { refreshKey, specialtyName, genre, ...sharedParams } = filters;

  const fetcher = useProfileWithWorksListFetcher({
    name: COLLECTION_ID,
    owner: null,
    query: { ...filters, refreshKey: undefined, ...searchParams, excludeSensitiveContent },
    refreshKey,
    revalidate: isNewVisit,
    manualRefresh: !enabled,
    fetchPage: ({ offset, limit }) =>
      searchProfiles(apiClient, {
        ...sharedParams,
        specialtyNames: specialtyName,
        workContentCategorySlugs: genre,
        sensitiveContentDecay: excludeSensitiveContent ? 0.2 : null,
        ...searchParams,
        offset,
        limit,
      }),
  });
  return { fetcher, collectionId: COLLECTION_ID, excludeSensitiveContent };
}

/** Who looks for a genre of bare skin, or follows one, gets to see it where the platform lets them. */
function useExcludesSensitiveContent(genre: string | null, enabled: boolean): boolean {
  const isProhibited = isSensitiveContentProhibitedPlatform();
  const { req, refresh } = useTopApprovedGenresFetcher({ enabled: enabled && !isProhibited });
  const followed = req.data?.filter((category) => category.followed) ?? [];
  useRefocused(() => {
    if (req.data && followed.length === 0) refresh();
  });

  const genres = [genre ?? '', ...followed.map(({ slug }) => slug)];
  return leavesOutSensitive({ areWanted: genres.some(isSensitiveContentGenre) });
}
