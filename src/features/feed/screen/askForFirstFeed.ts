import type { ApiClient } from '@/core/api/ApiClient';
import {
  askForTopCategories,
  forgetTopCategories,
} from '@/features/photos/genres/useTopContentCategoriesFetcher';
import { getFetchWorksForCollection } from '@/features/photos/sources/collectionSources';
import { worksAhead } from '@/features/photos/worksAhead';
import {
  getFeedWorkCollectionId,
  parseFeedTypeAndCategorySlugsFromParams,
} from '@/navigation/paths/feedTypes';

import { getFeedParams } from './useFeedParams';

interface FirstFeed {
  readonly apiClient: ApiClient;
  readonly viewerSlug: string;
  /** The feed screen's parameters. */
  readonly values: Readonly<Record<string, unknown>>;
  readonly isGrouped: boolean;
}

/** Asks for what the feed shows first, just as its screen will: drawing that takes a phone as long as the answers do. */
export function askForFirstFeed({ apiClient, viewerSlug, values, isGrouped }: FirstFeed) {
  const selection = parseFeedTypeAndCategorySlugsFromParams(values);
  const collectionId = getFeedWorkCollectionId(selection.feedType, selection.categorySlugs[0]);
  const source = getFetchWorksForCollection(collectionId, { experimentalFeedsEnabled: isGrouped });
  const { feedParams } = getFeedParams({
    ...selection,
    followedGenres: null,
    refreshedAt: null,
    values,
    viewerSlug,
    isGrouped,
  });
  const question = {
    collectionId,
    extraParams: { ...source.defaultExtraParams, ...feedParams },
    excludeSensitiveContent: feedParams.excludeSensitiveContent,
    offset: 0,
    limit: source.defaultInitialLimit,
  };
  worksAhead.ask(question, () => source.fetchWorks(apiClient, question));
  askForTopCategories(apiClient);
}

/** It was somebody else's. */
export function forgetFirstFeed() {
  worksAhead.forget();
  forgetTopCategories();
}
