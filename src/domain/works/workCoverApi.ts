import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';

interface CoverParams {
  readonly orgSlug: string;
  readonly workId: number;
}

/** Puts a work among the covers of a publication. */
export async function addCover(apiClient: ApiClient, { orgSlug, workId }: CoverParams): Promise<void> {
  await apiClient.post(apiPath`/v2/covers/${orgSlug}`, { workId });
}

export async function removeCover(apiClient: ApiClient, { orgSlug, workId }: CoverParams): Promise<void> {
  await apiClient.post(apiPath`/v2/covers/${orgSlug}/remove`, { workId });
}

export async function isWorkCover(
  apiClient: ApiClient,
  { workId }: Pick<CoverParams, 'workId'>,
): Promise<boolean> {
  const path = apiPath`/v2/covers/is-cover/${workId}`;
  return (await apiClient.getRequiredRecord<{ boolean: boolean }>(path, 'boolean')).boolean;
}
