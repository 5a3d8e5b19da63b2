import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { getViewerProfile, type Session } from '@/core/session/session';
import {
  fetchContractsForApplicant,
  fetchContractsForJobPostApplicant,
  type JobContractPage,
} from '@/domain/jobs/jobContractApi';
import { fetchJobPost } from '@/domain/jobs/jobPostApi';
import { useJobContractListFetcher } from '@/domain/jobs/useJobContractListFetcher';
import { useRefreshOnNews } from '@/member/news/useRefreshOnNews';

import { type ApplicantContractListStatus, getStatusQuery } from './applicantContractStatus';

export interface AppliedJobsParams {
  readonly viewerSession: Session;
  /** Whom our team looks at; without it, the viewer. */
  readonly memberSlug?: string | null;
  /** One profile of theirs; null adds those of all that they speak for. */
  readonly forProfileSlug: string | null;
  /** Only those for one post. */
  readonly jobPostSlug: string | null;
  readonly status: ApplicantContractListStatus | null;
  readonly refreshKey: string;
}

const NO_CONTRACTS: JobContractPage = { data: [], total: 0, complete: true };

/** What a member applied for, the client's latest news first, kept up to date while it is in front. */
export function useAppliedJobs({
  viewerSession,
  jobPostSlug,
  status,
  refreshKey,
  ...params
}: AppliedJobsParams) {
  const apiClient = useApiClient();
  const viewer = getViewerProfile(viewerSession);
  const forProfileSlug = params.forProfileSlug ?? params.memberSlug ?? viewer?.slug ?? null;
  const includeManagedRepContracts = !params.forProfileSlug;

  const list = useJobContractListFetcher({
    isClient: false,
    jobPostSlug,
    owner: forProfileSlug,
    query: { includeManagedRepContracts, status },
    refreshKey,
    async fetchPage({ offset, limit }) {
      if (!forProfileSlug) return NO_CONTRACTS;
      const page = { applicantProfileSlug: forProfileSlug, includeManagedRepContracts, offset, limit };
      return jobPostSlug
        ? fetchContractsOfPost(apiClient, { ...page, jobPostSlug })
        : fetchContractsForApplicant(apiClient, { ...page, ...getStatusQuery(status) });
    },
  });
  useRefreshOnNews({ viewerId: viewer?.id ?? null, about: 'jobs' }, () => void list.refresh());
  return list;
}

async function fetchContractsOfPost(
  apiClient: ApiClient,
  params: Parameters<typeof fetchContractsForJobPostApplicant>[1],
): Promise<JobContractPage> {
  const [post, page] = await Promise.all([
    fetchJobPost(apiClient, params),
    fetchContractsForJobPostApplicant(apiClient, params),
  ]);
  return { ...page, data: page.data.map((contract) => ({ ...contract, post: post ?? undefined })) };
}
