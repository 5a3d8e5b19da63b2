import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { isRecord } from '@/core/errors';
import { config } from '@/core/settings/config';
import { getOwn } from '@/core/store/keyedRecord';

import type { ContentCategory } from './contentCategory';
import { type ContentCategoryContentCountsDetail, getTimespanStart } from './contentCategoryCounts';
import type { Work } from './work';
import { isWork } from './workRules';

interface CategorySlug {
  readonly slug: string;
}

interface CategorySlugs {
  readonly slugs: readonly string[];
}

/** The busiest genres of the last days. */
export function fetchTopContentCategories(
  apiClient: ApiClient,
  { timespanDays, limit }: { readonly timespanDays: number; readonly limit: number },
): Promise<ContentCategoryContentCountsDetail[]> {
  return apiClient.getRequiredRecords(
    '/v2/works/content-categories/top',
    'contentCategoryContentCountsDetail',
    {
      maxCategories: limit,
      startDate: getTimespanStart(timespanDays),
      approvedOnly: false,
      useHardcodedGenresOnly: true,
    },
  );
}

/** The genres that a profile follows: `forProfileSlug` in the query names it. */
export function fetchFollowedContentCategories(
  apiClient: ApiClient,
  query: ApiQuery,
): Promise<ContentCategoryContentCountsDetail[]> {
  return apiClient.getRequiredRecords(
    '/v2/content-categories/following',
    'contentCategoryContentCountsDetail',
    query,
  );
}

/** One genre with the number of its works in the last days. */
export function fetchContentCategoryCounts(
  apiClient: ApiClient,
  { slug, timespanDays }: CategorySlug & { readonly timespanDays: number },
): Promise<ContentCategoryContentCountsDetail> {
  return apiClient.getRequiredRecord(
    apiPath`/v2/content-categories/${slug}`,
    'contentCategoryContentCountsDetail',
    { trendingWorkCountStartDate: getTimespanStart(timespanDays) },
  );
}

/** The genres that stand out among the newest submissions on which a profile is credited. */
export function fetchCreditedSubmissionCategories(
  apiClient: ApiClient,
  { profileSlug, submissionLimit }: { readonly profileSlug: string; readonly submissionLimit: number },
): Promise<ContentCategory[]> {
  return apiClient.getRequiredRecords(
    apiPath`/v2/profiles/${profileSlug}/submissions-credited-on/top-content-categories`,
    'contentCategory',
    { submissionLimit },
  );
}

export async function followContentCategory(apiClient: ApiClient, { slug }: CategorySlug): Promise<void> {
  await apiClient.post(apiPath`/v2/content-categories/${slug}/follow`);
}

export async function unfollowContentCategory(apiClient: ApiClient, { slug }: CategorySlug): Promise<void> {
  await apiClient.post(apiPath`/v2/content-categories/${slug}/unfollow`);
}

export async function followMultipleContentCategories(
  apiClient: ApiClient,
  { slugs }: CategorySlugs,
): Promise<void> {
  await Promise.all(slugs.map((slug) => followContentCategory(apiClient, { slug })));
}

export async function unfollowMultipleContentCategories(
  apiClient: ApiClient,
  { slugs }: CategorySlugs,
): Promise<void> {
  await Promise.all(slugs.map((slug) => unfollowContentCategory(apiClient, { slug })));
}

/** The work that stands for each genre, by genre. The answer comes from the web app's host, outside the service. */
export async function fetchContentCategoryHeroWorks({ slugs }: CategorySlugs): Promise<Record<string, Work>> {
  const url = `${config.appUrl}/app-api/caching/content-category-hero-works?slugs=${encodeURIComponent(slugs.join(','))}`;
  const response = await fetch(url);
  if (!response.ok) throw new Error(`Error fetching ${url}: ${response.status}`);

  const answer: unknown = await response.json();
  const heroes = slugs.flatMap((slug): [string, Work][] => {
    const work = isRecord(answer) ? getOwn(answer, slug) : null;
    return isDrawableWork(work) ? [[slug, work]] : [];
  });
  return Object.fromEntries(heroes);
}

function isDrawableWork(value: unknown): value is Work {
  return (
    isWork(value) &&
    typeof value.uuid === 'string' &&
    typeof value.extension === 'string' &&
    Number.isFinite(value.width) &&
    Number.isFinite(value.height)
  );
}
