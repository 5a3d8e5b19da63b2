import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { readPageContext } from '@/core/api/readPageContext';
import { removeFalsyValues } from '@/core/lists';
import type { JobPostClientStatus, JobPostStatus } from '@/core/vocabulary/enums';

import type { JobPost, JobPostListMetadata, JobPostModerationStatus } from './jobPost';
import { parseJobPostListMetadata } from './jobPostListMetadata';

export interface JobPostListPage {
  readonly data: readonly JobPost[];
  readonly total: number | null;
  readonly complete: boolean | null;
  readonly metadata: JobPostListMetadata;
}

interface AppliedJobPostsParams {
  readonly forProfileSlug: string;
  /** Adds the posts of the organisations that the profile represents. */
  readonly includeManagedRepPosts: boolean;
  /** Null for all. */
  readonly statuses: JobPostStatus | null;
  readonly offset: number;
  readonly limit: number;
}

interface PostedJobPostsParams extends AppliedJobPostsParams {
  readonly clientStatus?: JobPostClientStatus | null;
  readonly includeContractCounts: boolean;
}

export function fetchPostedJobPosts(
  apiClient: ApiClient,
  { forProfileSlug, ...query }: PostedJobPostsParams,
): Promise<JobPostListPage> {
  return fetchJobPostList(apiClient, apiPath`/v2/profiles/${forProfileSlug}/posted-job-posts`, query);
}

export function fetchAppliedJobPosts(
  apiClient: ApiClient,
  { forProfileSlug, ...query }: AppliedJobPostsParams,
): Promise<JobPostListPage> {
  return fetchJobPostList(apiClient, apiPath`/v2/profiles/${forProfileSlug}/applied-job-posts`, query);
}

export function fetchSavedJobPosts(
  apiClient: ApiClient,
  { forProfileSlug, ...query }: Omit<AppliedJobPostsParams, 'statuses'>,
): Promise<JobPostListPage> {
  return fetchJobPostList(apiClient, apiPath`/v2/profiles/${forProfileSlug}/saved-job-posts`, query);
}

interface AdminJobPostsParams {
  readonly statuses?: JobPostStatus | null;
  readonly moderationStatus?: JobPostModerationStatus | null;
  readonly specialtyName?: string | null;
  /** Slugs with commas between them. */
  readonly contentCategorySlugs?: string | null;
  readonly isPaid?: boolean | null;
  readonly offset: number;
  readonly limit: number;
}

export function fetchAdminJobPosts(
  apiClient: ApiClient,
  query: AdminJobPostsParams,
): Promise<JobPostListPage> {
  return fetchJobPostList(
    apiClient,
    '/v2/admin/job-posts/list-all',
    removeFalsyValues(query, { allowFalse: true }),
  );
}

async function fetchJobPostList(
  apiClient: ApiClient,
  path: string,
  query: ApiQuery,
): Promise<JobPostListPage> {
  const { records, context } = await apiClient.getRequiredRecordsWithContext<JobPost>(path, 'jobPost', query);
  const none = Object.fromEntries(records.map(({ id }) => [id, 0]));
  const { contractTotalCounts, contractUnseenCounts } = parseJobPostListMetadata(context);
  return {
    data: records,
    ...readPageContext(context),
    metadata: {
      contractTotalCounts: { ...none, ...contractTotalCounts },
      contractUnseenCounts: { ...none, ...contractUnseenCounts },
    },
  };
}
