import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';

import type { PublisherSubmissionStats } from '../publisherSubmissionStats';

export const DEFAULT_PUBLISHER_STATS_DAYS_AGO = 90;

/** A publisher's figures, or those of one of its calls. */
export interface PublisherStatsParams {
  readonly orgSlug: string;
  readonly categoryId?: number;
}

export async function getPublisherSubmissionStats(
  apiClient: ApiClient,
  {
    orgSlug,
    daysAgo,
    ...query
  }: PublisherStatsParams & { readonly forProfileSlug?: string; readonly daysAgo?: number },
): Promise<PublisherSubmissionStats> {
  const path = apiPath`/v2/submission-stats/${orgSlug}/submission-percentile`;
  const stats = await apiClient.getRecord<PublisherSubmissionStats>(path, 'publisherSubmissionStats', {
    ...query,
    daysAgo: daysAgo || DEFAULT_PUBLISHER_STATS_DAYS_AGO,
  });
  if (!stats) throw new Error('Expected publisher submission stats');
  return stats;
}

export async function getPublisherInfluenceScore(
  apiClient: ApiClient,
  { orgSlug, daysAgo, ...query }: ApiQuery & { readonly orgSlug: string; readonly daysAgo?: number },
): Promise<object> {
  const path = apiPath`/v2/profiles/${orgSlug}/influencer-score`;
  const score = await apiClient.getRecord<object>(path, 'publisherInfluencerScore', {
    ...query,
    daysAgo: daysAgo || DEFAULT_PUBLISHER_STATS_DAYS_AGO,
  });
  if (!score) throw new Error('Expected publisher influence score');
  return score;
}
