import { useLayoutEffect, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { isLoggedIn, type Session } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { useFeatureFlag } from '@/core/settings/featureFlags';
import { useStore } from '@/core/store/store';
import type { WorkCollectionFetchParams } from '@/domain/works/workCollection';
import { leavesOutSensitive } from '@/features/safety/sensitive-content/leavesOutSensitive';

import { createWorkCollectionPager } from './createWorkCollectionPager';
import {
  type CollectionSource,
  type FetchWorks,
  getFetchWorksForCollection,
} from './sources/collectionSources';
import { useWorkCollection } from './useWorkCollection';

interface WorkCollectionFetcherInputs {
  readonly collectionId: string;
  /** In place of the one that the collection's id names. */
  readonly fetchWorks?: FetchWorks;
  /** Compared by value; a change starts the collection again. */
  readonly extraParams?: WorkCollectionFetchParams['extraParams'];
  readonly initialLimit?: number;
  readonly limit?: number;
  /** Fetches the first page even if the store holds it. */
  readonly revalidate?: boolean;
  /** `false` fetches nothing by itself. */
  readonly enabled?: boolean;
  /** What the platform forbids is left out anyway; a portfolio's owner gets all of it, wherever it shows. */
  readonly excludeSensitiveContent?: boolean;
}

/** The works of a collection for a view that also fetches them, page by page. */
export function useWorkCollectionFetcher({
  collectionId,
  fetchWorks,
  extraParams,
  initialLimit,
  limit,
  revalidate = false,
  enabled = true,
  excludeSensitiveContent = false,
}: WorkCollectionFetcherInputs) {
  const apiClient = useApiClient();
  const store = useStore();
  const experimentalFeedsEnabled = useFeatureFlag('experimentalFeeds');
  const { focusedSlug, works, entriesBySlug, collectionTitle, stale, complete, invalidatedAt } =
    useWorkCollection(collectionId);
  const [{ data, loading, error }, actions] = useRequestReducer<true>();
  const [pager] = useState(() => createWorkCollectionPager(store, actions));

  const source: CollectionSource = fetchWorks
    ? { fetchWorks, defaultInitialLimit: 25, defaultLimit: 50 }
    : getFetchWorksForCollection(collectionId, { experimentalFeedsEnabled });
  const hidesSensitive = leavesOutSensitive({
    areOwn: isOwnPortfolio(collectionId, useSession()),
    areWanted: !excludeSensitiveContent,
  });

  // Before the effects of the grid, which might ask for more of the list shown last.
  useLayoutEffect(() =>
    pager.follow({
      apiClient,
      source,
      subject: {
        collectionId,
        extraParams: {
          ...source.defaultExtraParams,
          ...extraParams,
          ...(hidesSensitive && { excludeSensitiveContent: true }),
        },
        excludeSensitiveContent: hidesSensitive,
      },
      invalidatedAt,
      revalidate,
      enabled,
      initialLimit,
      limit,
      isIdle: !data && !loading && !error,
    }),
  );

  return {
    focusedSlug,
    works,
    entriesBySlug,
    collectionTitle,
    stale,
    complete,
    error,
    loading,
    loaded: data === true,
    /** Fetches the next page, or once more the one that failed. */
    fetchMore: pager.fetchMore,
  };
}

function isOwnPortfolio(collectionId: string, session: Session): boolean {
  const [source, slug] = collectionId.split('/');
  if (source !== 'profile' || !isLoggedIn(session)) return false;
  const { profile, detail } = session;
  return (
    profile.slug === slug || Boolean(detail.managedReps?.some((rep) => rep.managedProfile.slug === slug))
  );
}
