import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { minusDaysFromNow } from '@/core/texts/dates';
import type { ProfileSlug } from '@/domain/profile/profile';
import { type DeleteInfoQuery, fetchDeleteInfo } from '@/features/account-deletion/deleteRequestApi';

import { type RefreshOptions, withRevalidate } from './withRevalidate';

interface DeleteInfoOptions {
  /** In place of the times that staff look at. */
  readonly fetchParams?: Omit<DeleteInfoQuery, 'minDupeConfidenceScore'>;
}

/** What bears on deleting a profile, as staff judge it. */
export function useDeleteInfoFetcher(slug: string, { fetchParams }: DeleteInfoOptions = {}) {
  const fetcher = useFetcher(fetchForStaff, { slug, fetchParams });
  return { req: fetcher.req, refresh: (options?: RefreshOptions) => withRevalidate(fetcher, options) };
}

function fetchForStaff(apiClient: ApiClient, { slug, fetchParams }: ProfileSlug & DeleteInfoOptions) {
  const now = Date.now();
  return fetchDeleteInfo(apiClient, {
    slug,
    recentUnpublishedSubmissionsStartDate: minusDaysFromNow(30),
    recentUnpublishedSubmissionsEndDate: now,
    unpublishedSubmissionsPublicationDateCutoff: now,
    changeLogStartDate: minusDaysFromNow(90),
    changeLogEndDate: now,
    ...fetchParams,
    minDupeConfidenceScore: 0.8,
  });
}
