import type { ApiClient } from '@/core/api/ApiClient';
import { InvariantError } from '@/core/errors';
import { fetchProfileWorkCollection } from '@/domain/works/profileWorkCollection';
import type { WorkCollectionFetchParams, WorkCollectionPage } from '@/domain/works/workCollection';

import { DEFAULT_WORK_FEED_PARAMS } from '../workFeedParams';
import { fetchEditorialWorkCollection } from './editorialWorkCollection';
import { fetchFeedWorkCollection } from './feedWorkCollection';
import { fetchWorkListCollection } from './listWorkCollection';
import { fetchRemovedPortfolioWorks, fetchTrendingTeamWorks } from './otherWorkCollections';
import { fetchWorkSearch } from './searchWorkCollection';
import { fetchSubmissionWorkCollection } from './submissionWorkCollection';

export type FetchWorks = (
  apiClient: ApiClient,
  params: WorkCollectionFetchParams,
) => Promise<WorkCollectionPage>;

export interface CollectionSource {
  readonly fetchWorks: FetchWorks;
  /** The size of the first page, and of the later ones. */
  readonly defaultInitialLimit: number;
  readonly defaultLimit: number;
  readonly defaultExtraParams?: WorkCollectionFetchParams['extraParams'];
}

interface SourceOptions {
  readonly experimentalFeedsEnabled: boolean;
}

const WITH_SENSITIVE_CONTENT = { excludeSensitiveContent: false };

/** Where the works of a collection come from, by how its id starts. */
const SOURCES: Readonly<Record<string, CollectionSource>> = {
  'feed/': {
    fetchWorks: fetchFeedWorkCollection,
    defaultInitialLimit: 25,
    defaultLimit: 50,
    defaultExtraParams: { ...DEFAULT_WORK_FEED_PARAMS },
  },
  'profile/': { fetchWorks: fetchProfileWorkCollection, defaultInitialLimit: 15, defaultLimit: 50 },
  'list/': {
    fetchWorks: fetchWorkListCollection,
    defaultInitialLimit: 25,
    defaultLimit: 50,
    defaultExtraParams: WITH_SENSITIVE_CONTENT,
  },
  // Submissions and editorials come whole.
  'submission/': { fetchWorks: fetchSubmissionWorkCollection, defaultInitialLimit: 100, defaultLimit: 100 },
  'discover/trending-teams': {
    fetchWorks: fetchTrendingTeamWorks,
    defaultInitialLimit: 15,
    defaultLimit: 25,
    defaultExtraParams: WITH_SENSITIVE_CONTENT,
  },
  'search/': { fetchWorks: fetchWorkSearch, defaultInitialLimit: 25, defaultLimit: 50 },
  'editorial/': { fetchWorks: fetchEditorialWorkCollection, defaultInitialLimit: 100, defaultLimit: 100 },
  'removed-from-portfolio/': {
    fetchWorks: fetchRemovedPortfolioWorks,
    defaultInitialLimit: 25,
    defaultLimit: 50,
  },
};

export function getFetchWorksForCollection(
  collectionId: string,
  { experimentalFeedsEnabled }: SourceOptions,
): CollectionSource {
  const name = Object.keys(SOURCES).find((start) =>
    start.endsWith('/') ? collectionId.startsWith(start) : collectionId === start,
  );
  if (!name) throw new InvariantError(`Unrecognized collection: ${collectionId}`);
  return experimentalFeedsEnabled && name === 'profile/'
    ? { ...SOURCES[name]!, defaultExtraParams: { experimentalFeed: true } }
    : SOURCES[name]!;
}
