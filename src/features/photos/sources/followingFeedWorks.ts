import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { readPageContext } from '@/core/api/readPageContext';
import { FOR_YOU_PSEUDO_CATEGORY_SLUG } from '@/core/vocabulary/genres';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';
import type { WorkCollectionFetchParams, WorkCollectionPage } from '@/domain/works/workCollection';

import {
  type BlendedFeedCache,
  type BlendedFeedItem,
  type BlendedFeedPage,
  type FeedSpec,
  fetchBlendedFeed,
} from './blendedFeed';

interface FollowingFeedCounts {
  readonly editorialCount: number;
  readonly postCount: number;
}

interface FollowedProfileEntry extends FollowingFeedCounts {
  readonly type: 'newWorkFromProfile';
  /** The followed member who is credited on the work. */
  readonly profile: Profile;
}

interface FollowedCategoryEntry extends FollowingFeedCounts {
  readonly type: 'trendingWorkFromCategory' | 'newWorkFromCategory' | 'throwbackWorkFromCategory';
  readonly categorySlug: string;
}

/** Why a work stands in the following feed. */
export type FollowingFeedEntry = FollowedProfileEntry | FollowedCategoryEntry;

interface SourceParams {
  readonly viewerSlug: string | null;
  readonly excludeSensitiveContent: true | undefined;
  readonly offset: number;
  readonly limit: number;
}

type SourcePage = Promise<BlendedFeedPage<FollowingFeedEntry>>;

const cache: BlendedFeedCache<FollowingFeedEntry> = new Map();

/** One page of the following feed, blended from new works of members and from works of genres. */
export async function fetchFollowingFeedWorks(
  apiClient: ApiClient,
  { offset, limit, extraParams, ...params }: WorkCollectionFetchParams,
): Promise<WorkCollectionPage> {
  const { profileSlug } = extraParams ?? {};
  const viewer = {
    viewerSlug: typeof profileSlug === 'string' ? profileSlug : null,
    excludeSensitiveContent: params.excludeSensitiveContent || undefined,
  };
  const feedSpecs = SOURCES.map(({ id, repetitionPattern, fetchWorks }): FeedSpec<FollowingFeedEntry> => {
    return { id, repetitionPattern, fetchItems: (page) => fetchWorks(apiClient, { ...viewer, ...page }) };
  });
  const items = await fetchBlendedFeed({ id: 'following', feedSpecs, cache, offset, limit });
  return {
    works: items.map(({ work }) => work),
    entries: items.map(({ entry }) => entry),
    total: null,
    complete: items.length === 0,
  };
}

async function fetchNewWorksFromFollowedProfiles(
  apiClient: ApiClient,
  { viewerSlug, ...query }: SourceParams,
): SourcePage {
  if (!viewerSlug) return { items: [], total: null, complete: true };
  return fetchItems(apiClient, '/v2/works/following-grouped', query, (work) => {
    const profiles = work.credits.map(({ creditedProfile }) => creditedProfile);
    const profile = profiles.find(({ followed }) => followed) ?? profiles[0];
    return profile
      ? [{ id: work.id, work, entry: { type: 'newWorkFromProfile', profile, ...getCounts(work) } }]
      : [];
  });
}

function fetchTrendingWorksFromFollowedCategories(apiClient: ApiClient, params: SourceParams): SourcePage {
  return fetchCategoryItems(apiClient, 'trendingWorkFromCategory', '/v2/works/feed-grouped', params, {
    decayDays: 2,
    minContentCategoryWeight: 0.2,
  });
}

function fetchNewWorksFromFollowedCategories(apiClient: ApiClient, params: SourceParams): SourcePage {
  return fetchCategoryItems(apiClient, 'newWorkFromCategory', '/v2/works/latest-grouped', params, {
    minContentCategoryWeight: 0.5,
  });
}

function fetchThrowbackWorksFromFollowedCategories(apiClient: ApiClient, params: SourceParams): SourcePage {
  return fetchCategoryItems(apiClient, 'throwbackWorkFromCategory', '/v2/works/feed-grouped', params, {
    decayDays: 300,
    cutoffDays: 180,
    minLoveCount: 100,
    date: getThrowbackDate(),
  });
}

/** In the order in which they take turns. */
const SOURCES = [
  { id: 'newWorkFromProfile', repetitionPattern: 1, fetchWorks: fetchNewWorksFromFollowedProfiles },
  {
    id: 'trendingWorkFromCategory',
    repetitionPattern: 2,
    fetchWorks: fetchTrendingWorksFromFollowedCategories,
  },
  { id: 'newWorkFromCategory', repetitionPattern: 1, fetchWorks: fetchNewWorksFromFollowedCategories },
  {
    id: 'throwbackWorkFromCategory',
    repetitionPattern: 0.5,
    fetchWorks: fetchThrowbackWorksFromFollowedCategories,
  },
];

function fetchCategoryItems(
  apiClient: ApiClient,
  type: FollowedCategoryEntry['type'],
  path: string,
  { viewerSlug, ...page }: SourceParams,
  ranking: ApiQuery,
): SourcePage {
  const query = {
    contentCategorySlugs: FOR_YOU_PSEUDO_CATEGORY_SLUG,
    forProfileSlug: viewerSlug ?? undefined,
    ...ranking,
    ...page,
  };
  return fetchItems(apiClient, path, query, (work) => {
    const categorySlug = work.primaryCategory;
    return [{ id: work.id, work, entry: categorySlug ? { type, categorySlug, ...getCounts(work) } : null }];
  });
}

async function fetchItems(
  apiClient: ApiClient,
  path: string,
  query: ApiQuery,
  toItems: (work: Work) => BlendedFeedItem<FollowingFeedEntry>[],
): SourcePage {
  const { records, context } = await apiClient.getRequiredRecordsWithContext<Work>(path, 'work', query);
  const { total, complete } = readPageContext(context);
  return { items: records.flatMap(toItems), total, complete: complete ?? false };
}

function getCounts({ feedRow }: Work): FollowingFeedCounts {
  return { editorialCount: feedRow?.editorialCount ?? 0, postCount: feedRow?.postCount ?? 0 };
}

/** Yesterday a year ago, at midnight UTC. */
function getThrowbackDate(): number {
  const date = new Date();
  date.setUTCHours(0, 0, 0, 0);
  date.setUTCDate(date.getUTCDate() - 1);
  return date.setUTCFullYear(date.getUTCFullYear() - 1);
}
