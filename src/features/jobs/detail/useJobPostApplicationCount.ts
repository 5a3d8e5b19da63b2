import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { useRefocused } from '@/navigation/focus';

import { countContractsForJobPostClient, fetchContractsForJobPostApplicant } from '../jobContractApi';

interface ApplicationCountParams {
  /** Null for a visitor, who has applied for nothing. */
  readonly viewerSlug: string | null;
  readonly isClient: boolean;
  readonly jobPostSlug: string;
  /** A new one counts again. */
  readonly refreshKey: number;
}

/** How many applications a client can look at, or a member has sent. Null until it is known. */
export function useJobPostApplicationCount(params: ApplicationCountParams): number | null {
  const { req, refresh } = useFetcher(countApplications, params);
  useRefocused(() => void refresh());
  return params.viewerSlug === null ? 0 : req.data;
}

async function countApplications(
  apiClient: ApiClient,
  { viewerSlug, isClient, jobPostSlug }: ApplicationCountParams,
): Promise<number | null> {
  if (viewerSlug === null) return 0;
  if (isClient) {
    return countContractsForJobPostClient(apiClient, {
      jobPostSlug,
      excludeClientStatus: 'filtered',
      moderationStatus: 'approved',
    });
  }
  const { total } = await fetchContractsForJobPostApplicant(apiClient, {
    jobPostSlug,
    applicantProfileSlug: viewerSlug,
    includeManagedRepContracts: true,
    offset: 0,
    limit: 1,
  });
  return total;
}
