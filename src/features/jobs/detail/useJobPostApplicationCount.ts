import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import {
  countContractsForJobPostClient,
  fetchContractsForJobPostApplicant,
} from '@/domain/jobs/jobContractApi';
import { useRefocused } from '@/navigation/focus';

interface ApplicationCountParams {
  /** Null for a visitor, who has applied for nothing. */
  readonly viewerSlug: string | null;
  readonly isClient: boolean;
  readonly jobPostSlug: string;
  /** A new one counts again. */
  readonly refreshKey: number;
}

/** Null until it is known; undefined when it could not be found out. */
export type ApplicationCount = number | null | undefined;

/** How many applications a client can look at, or a member has sent. */
export function useJobPostApplicationCount(params: ApplicationCountParams): ApplicationCount {
  const { req, refresh } = useFetcher(countApplications, params);
  useRefocused(() => void refresh());
  if (params.viewerSlug === null) return 0;
  return req.data ?? (req.error ? undefined : null);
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
