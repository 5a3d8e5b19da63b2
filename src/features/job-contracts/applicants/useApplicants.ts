import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { useFetcher } from '@/core/requests/useFetcher';
import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import {
  countContractsForJobPostClient,
  fetchContractsForJobPostClient,
  JOB_CONTRACTS,
} from '@/domain/jobs/jobContractApi';
import { useJobContractListFetcher } from '@/domain/jobs/useJobContractListFetcher';
import { useRefreshOnNews } from '@/member/news/useRefreshOnNews';

import type { ApplicantListFilters } from './applicantFilters';

interface ApplicantsParams extends ApplicantListFilters {
  readonly jobPostSlug: string;
}

/** Who applied for a job, the latest news first, kept up to date while it is in front. */
export function useApplicants({ jobPostSlug, tab, status, moderationStatus, refreshKey }: ApplicantsParams) {
  const apiClient = useApiClient();
  const viewerId = getViewerProfile(useSession())?.id ?? null;
  const list = useJobContractListFetcher({
    isClient: true,
    jobPostSlug,
    owner: jobPostSlug,
    query: { status, tab, moderationStatus },
    refreshKey,
    async fetchPage({ offset, limit }) {
      const { allTotal, ...page } = await fetchContractsForJobPostClient(apiClient, {
        jobPostSlug,
        status,
        clientStatus: tab,
        excludeClientStatus: tab === 'filtered' ? null : 'filtered',
        moderationStatus,
        offset,
        limit,
      });
      return { ...page, metadata: { allTotal, tab, moderationStatus } };
    },
  });
  useRefreshOnNews({ viewerId, about: 'jobs' }, () => void list.refresh());
  return list;
}

/** How many applications were filtered out; null until it is known. */
export const useFilteredCount = (jobPostSlug: string): number | null =>
  useFetcher(countFiltered, { jobPostSlug }, { about: JOB_CONTRACTS }).req.data;

const countFiltered = (apiClient: ApiClient, { jobPostSlug }: { readonly jobPostSlug: string }) =>
  countContractsForJobPostClient(apiClient, {
    jobPostSlug,
    clientStatus: 'filtered',
    moderationStatus: 'approved',
  });
