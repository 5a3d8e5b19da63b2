import { useEffect, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { useRefreshOnNews } from '@/features/jobs/news/useRefreshOnNews';

import { countContractsForJobPostClient, fetchContractsForJobPostClient } from '../jobContractApi';
import { useJobContractListFetcher } from '../useJobContractListFetcher';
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
  useRefreshOnNews(viewerId, () => list.refresh());
  return list;
}

/** How many applications were filtered out; null until it is known. */
export function useFilteredCount(jobPostSlug: string) {
  const apiClient = useApiClient();
  const [count, setCount] = useState<number | null>(null);
  const [countKey, setCountKey] = useState(0);

  useEffect(() => {
    let isCurrent = true;
    countContractsForJobPostClient(apiClient, {
      jobPostSlug,
      clientStatus: 'filtered',
      moderationStatus: 'approved',
    }).then(
      (total) => isCurrent && setCount(total),
      (error: unknown) => console.log('Unable to count filtered applications', error),
    );
    return () => {
      isCurrent = false;
    };
  }, [apiClient, jobPostSlug, countKey]);

  return [count, () => setCountKey((key) => key + 1)] as const;
}
