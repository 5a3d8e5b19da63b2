import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { readPageContext } from '@/core/api/readPageContext';
import {
  AI_GENRE,
  FOR_YOU_PSEUDO_CATEGORY_SLUG,
  GLOBAL_CONTENT_CATEGORY_SLUG,
  isAIGenre,
  isGlobalContentCategory,
  isKidsGenre,
  isSensitiveContentGenre,
  KIDS_GENRES,
  SENSITIVE_CONTENT_GENRES,
} from '@/core/vocabulary/genres';
import type { Work } from '@/domain/works/work';
import type { WorkCollectionFetchParams, WorkCollectionPage } from '@/domain/works/workCollection';
import { type FeedType, parseFeedTypeAndCategorySlugs } from '@/navigation/paths/feedTypes';

import { fetchFollowingFeedWorks } from './followingFeedWorks';

type ExtraParams = WorkCollectionFetchParams['extraParams'] | null;

/** One page of the popular, the latest or the following feed. */
export async function fetchFeedWorkCollection(
  apiClient: ApiClient,
  params: WorkCollectionFetchParams,
): Promise<WorkCollectionPage> {
  const { collectionId, offset, limit, excludeSensitiveContent } = params;
  // An opened work's screen goes on in a feed without knowing how that is ranked.
  const extraParams: ExtraParams = {
    ...params.extraParams,
    ...(excludeSensitiveContent && { excludeSensitiveContent }),
  };
  const [, type, category] = collectionId.split('/');
  const { feedType, categorySlugs } = parseFeedTypeAndCategorySlugs(type, category);
  const grouped = extraParams.experimentalCategoryFeed === 'grouped';

  if (feedType === 'following') {
    // Without groups the following feed is no list of works: its screen shows one row for each member.
    return grouped ? fetchFollowingFeedWorks(apiClient, params) : { works: [], total: null, complete: true };
  }
  const request = { apiClient, feedType, categorySlugs, offset, limit, extraParams };
  return grouped
    ? EXPERIMENTAL_fetchCategoryFeedWorkCollection(request)
    : fetchCategoryFeedWorkCollection({ ...request, useOriginalWorkIndex: false });
}

interface CategoryFeedParams {
  readonly apiClient: ApiClient;
  readonly feedType: FeedType;
  readonly categorySlugs: readonly string[];
  readonly offset: number;
  readonly limit: number;
  readonly extraParams?: ExtraParams;
}

/** One page of a ranked feed: of one genre, of all, or of those that the member follows. */
export async function fetchCategoryFeedWorkCollection({
  apiClient,
  feedType,
  categorySlugs,
  useOriginalWorkIndex,
  offset,
  limit,
  extraParams,
}: CategoryFeedParams & { readonly useOriginalWorkIndex?: boolean }): Promise<WorkCollectionPage> {
  const { contentCategorySlugs, ...ranking } = extraParams ?? {};
  const [ownDefault] = Array.isArray(contentCategorySlugs) ? (contentCategorySlugs as string[]) : [];
  const genre = categorySlugs[0] || ownDefault || GLOBAL_CONTENT_CATEGORY_SLUG;
  const forYou = genre === FOR_YOU_PSEUDO_CATEGORY_SLUG;

  const path = `/v2/works/${ENDPOINTS[feedType === 'latest' ? 'latest' : 'popular'][forYou || useOriginalWorkIndex ? 'multi' : 'single']}`;
  const { decayDays, date, originDate } = ranking;
  const { records, context } = await apiClient.getRequiredRecordsWithContext<Work>(path, 'work', {
    ...toQuery(ranking),
    contentCategorySlug: forYou ? undefined : genre,
    primaryOnly: forYou || undefined,
    excludeContentCategorySlugs: forYou ? undefined : getLeftOutGenres([genre]).join(',') || undefined,
    decayLength: Number(decayDays) ? `${Number(decayDays)}d` : undefined,
    date: Number(date) || Number(originDate) || Date.now(),
    useFollowedCategoriesAsDefault: forYou,
    offset,
    limit,
  });
  return { works: records, ...readPageContext(context) };
}

const ENDPOINTS = {
  popular: { single: 'feedV2', multi: 'multi-feed' },
  latest: { single: 'latestV2', multi: 'latest-multi-feed' },
} as const;

/** The same with the works of one shoot together, and with the figures that ranked them. */
export async function EXPERIMENTAL_fetchCategoryFeedWorkCollection({
  apiClient,
  feedType,
  categorySlugs,
  offset,
  limit,
  extraParams,
}: CategoryFeedParams): Promise<WorkCollectionPage> {
  const { excludeContentCategorySlugs: chosen, minContentCategoryWeight, ...ranking } = toQuery(extraParams);
  const [genre] = categorySlugs;
  const takesAnyWeight =
    !genre || isGlobalContentCategory(genre) || (categorySlugs.length === 1 && isAIGenre(genre));

  const path = feedType === 'latest' ? '/v2/works/latest-grouped' : '/v2/works/feed-grouped';
  const { records, context } = await apiClient.getRequiredRecordsWithContext<Work>(path, 'work', {
    ...ranking,
    contentCategorySlugs: categorySlugs.join(',') || GLOBAL_CONTENT_CATEGORY_SLUG,
    excludeContentCategorySlugs: chosen || getLeftOutGenres(categorySlugs).join(',') || undefined,
    originDate: ranking.originDate ?? undefined,
    minContentCategoryWeight: takesAnyWeight ? undefined : minContentCategoryWeight,
    offset,
    limit,
  });
  return {
    works: records,
    entries: records.map(({ feedRow }) => feedRow ?? null),
    ...readPageContext(context),
  };
}

/** Genres that only show to those who ask for one of their kind. */
function getLeftOutGenres(genres: readonly string[]): string[] {
  return [
    ...(genres.some(isAIGenre) ? [] : [AI_GENRE]),
    ...(genres.some(isKidsGenre) ? [] : KIDS_GENRES),
    ...(genres.some(isSensitiveContentGenre) ? [] : SENSITIVE_CONTENT_GENRES),
  ];
}

/** Extra parameters as they stand in an address: lists as one text, records not at all. */
function toQuery(extraParams: ExtraParams | undefined): ApiQuery {
  return Object.fromEntries(
    Object.entries(extraParams ?? {}).flatMap(([name, value]): [string, ApiQuery[string]][] => {
      if (Array.isArray(value)) return [[name, value.join(',') || undefined]];
      return typeof value === 'object' && value !== null ? [] : [[name, value as ApiQuery[string]]];
    }),
  );
}
