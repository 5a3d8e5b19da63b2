import { useLayoutEffect } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { createAhead } from '@/core/requests/createAhead';
import { type RequestActions, type RequestState, useRequestReducer } from '@/core/requests/useRequestReducer';
import { getOwn } from '@/core/store/keyedRecord';
import { type Store, useStore } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';
import { getApprovedGenreOptions, isGlobalContentCategory } from '@/core/vocabulary/genres';
import { fetchTopContentCategories } from '@/domain/works/contentCategoryApi';
import {
  CONTENT_CATEGORY_TIMESPAN_DAYS,
  type ContentCategoryContentCountsDetail,
  type ContentCategoryWithTrendCount,
  getContentCategoriesWithTrendCount,
} from '@/domain/works/contentCategoryCounts';

type TopCategories = readonly ContentCategoryWithTrendCount[];

export interface TopContentCategoriesOptions {
  readonly enabled?: boolean;
  /** Puts the genres that the member follows first. */
  readonly boostFollowed?: boolean;
  readonly includeGlobal?: boolean;
}

export interface TopContentCategoriesResult {
  readonly req: RequestState<TopCategories>;
  /** Asks again after a follow or unfollow, otherwise reads what is stored. */
  readonly refresh: () => void;
}

/** The busiest genres. They are fetched once and stay until the member follows or unfollows one. */
export function useTopContentCategoriesFetcher({
  enabled = true,
  boostFollowed = false,
  includeGlobal = false,
}: TopContentCategoriesOptions = {}): TopContentCategoriesResult {
  const apiClient = useApiClient();
  const store = useStore();
  const [req, actions] = useRequestReducer(getStoredCategories(store.getState()));

  // Before the first picture: the answer may be here already.
  useLayoutEffect(() => {
    if (enabled) void loadTopCategories(apiClient, store, actions);
  }, [enabled, apiClient, store, actions]);

  const refresh = () => {
    if (enabled) void loadTopCategories(apiClient, store, actions);
  };

  const shown = req.data?.filter(({ slug }) => includeGlobal || !isGlobalContentCategory(slug)) ?? null;
  return { req: { ...req, data: boostFollowed && shown ? sortFollowedFirst(shown) : shown }, refresh };
}

/** Followed genres first, each group from the busiest to the quietest. */
export function sortFollowedFirst(categories: TopCategories): TopCategories {
  return categories
    .slice()
    .sort((a, b) => Number(b.followed ?? false) - Number(a.followed ?? false) || compareByPosts(a, b));
}

export function compareByPosts(a: ContentCategoryWithTrendCount, b: ContentCategoryWithTrendCount): number {
  return (b.postsPerMonth ?? 0) - (a.postsPerMonth ?? 0);
}

function getStoredCategories({ topContentCategories: stored }: StoreState): TopCategories | null {
  const { timespanDays, limit } = getQuestion();
  const isCurrent = stored?.timespanDays === timespanDays && stored.limit === limit;
  return isCurrent ? stored.data : null;
}

async function loadTopCategories(
  apiClient: ApiClient,
  store: Store,
  actions: RequestActions<TopCategories>,
): Promise<void> {
  const stored = getStoredCategories(store.getState());
  if (stored) {
    actions.success(stored);
    return;
  }

  const question = getQuestion();
  const { timespanDays, limit } = question;
  const arrived = categoriesAhead.takeArrived(question);
  if (!arrived) actions.start();
  try {
    const cats =
      arrived ?? (await (categoriesAhead.take(question) ?? fetchTopContentCategories(apiClient, question)));
    const fetched = getContentCategoriesWithTrendCount({ cats, timespanDays });
    const data = withLatestFollows(fetched, store.getState());
    store.setState({ topContentCategories: { timespanDays, limit, data } });
    actions.success(data);
  } catch (error) {
    actions.fail(normalizeError(error));
  }
}

const categoriesAhead = createAhead<ReturnType<typeof getQuestion>, ContentCategoryContentCountsDetail[]>();

const getQuestion = () => ({
  timespanDays: CONTENT_CATEGORY_TIMESPAN_DAYS,
  limit: getApprovedGenreOptions().length,
});

export const forgetTopCategories = () => categoriesAhead.forget();

/** For a view that is still to be drawn. */
export function askForTopCategories(apiClient: ApiClient) {
  const question = getQuestion();
  categoriesAhead.ask(question, () => fetchTopContentCategories(apiClient, question));
}

/** The answer may be older than a follow that is still on its way to the service. */
function withLatestFollows(
  categories: TopCategories,
  { contentCategoriesFollowedSet }: StoreState,
): TopCategories {
  return categories.map((category) => {
    const followed = getOwn(contentCategoriesFollowedSet, category.slug);
    return followed === undefined ? category : { ...category, followed };
  });
}
