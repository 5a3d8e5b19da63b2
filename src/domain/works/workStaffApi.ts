import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';

import type { Comment } from './comment';
import type { WorkSlug } from './workApi';
import type { WorkMetadata, WorkSensitiveContentHistory } from './workMetadata';
import type { WorkWithSecurityInfo } from './workSecurityInfo';

export function getWithSecurityInfo(apiClient: ApiClient, { slug }: WorkSlug): Promise<WorkWithSecurityInfo> {
  const path = apiPath`/v2/admin/works/${slug}/security-info`;
  return apiClient.getRequiredRecord<WorkWithSecurityInfo>(path, 'workWithSecurityInfo');
}

export function getSensitiveContentHistory(
  apiClient: ApiClient,
  { slug }: WorkSlug,
): Promise<WorkSensitiveContentHistory[]> {
  const path = apiPath`/v2/admin/works/${slug}/sensitive-content-history`;
  return apiClient.getRequiredRecords<WorkSensitiveContentHistory>(path, 'workSensitiveContentHistory');
}

// Each list takes its filters as they come, with `offset` and `limit` for its rows; its count takes the same filters.

export function getAllMetadata(apiClient: ApiClient, query: ApiQuery): Promise<WorkMetadata[]> {
  return apiClient.getRequiredRecords<WorkMetadata>('/v2/admin/works/metadata', 'workMetadata', query);
}

export function getAllMetadataCount(apiClient: ApiClient, query: ApiQuery): Promise<number> {
  return fetchCount(apiClient, '/v2/admin/works/metadata-count', query);
}

export function searchWorkComments(apiClient: ApiClient, query: ApiQuery): Promise<Comment[]> {
  return apiClient.getRequiredRecords<Comment>('/v2/admin/works/comments/search', 'comment', query);
}

export function workCommentSearchResultCount(apiClient: ApiClient, query: ApiQuery): Promise<number> {
  return fetchCount(apiClient, '/v2/admin/works/comments/search-count', query);
}

export function detectAllSpam(apiClient: ApiClient, query: ApiQuery): Promise<unknown[]> {
  const path = '/v2/admin/works/comments/spam-report';
  return apiClient.getRequiredRecords<unknown>(path, 'workCommentSpamReport', query);
}

export function commentSpamReportCount(apiClient: ApiClient, query: ApiQuery): Promise<number> {
  return fetchCount(apiClient, '/v2/admin/works/comments/spam-report-count', query);
}

async function fetchCount(apiClient: ApiClient, path: string, query: ApiQuery): Promise<number> {
  return (await apiClient.getRequiredRecord<{ count: number }>(path, 'searchCount', query)).count;
}
