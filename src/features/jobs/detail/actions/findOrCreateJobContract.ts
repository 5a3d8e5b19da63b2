import type { ApiClient } from '@/core/api/ApiClient';
import type { JobContract } from '@/domain/jobs/jobContract';
import { fetchContractsForJobPostApplicant } from '@/domain/jobs/jobContractApi';
import { createJobContract } from '@/domain/jobs/jobContractChangesApi';

interface WantedContract {
  readonly jobPostSlug: string;
  readonly postId: number;
  readonly applicantProfileSlug: string;
  /** Null for any that is still open. */
  readonly contractId: number | null;
}

/** Who has begun to apply goes on with that; nobody applies twice at a time. */
export async function findOrCreateJobContract(
  apiClient: ApiClient,
  { jobPostSlug, postId, applicantProfileSlug, contractId }: WantedContract,
): Promise<JobContract> {
  const { data: contracts } = await fetchContractsForJobPostApplicant(apiClient, {
    jobPostSlug,
    applicantProfileSlug,
    includeManagedRepContracts: false,
    offset: 0,
    limit: 20,
  });
  const found = contracts.find(({ id, dateFinalized }) =>
    contractId === null ? !dateFinalized : id === contractId,
  );
  return found ?? createJobContract(apiClient, { postId, applicantProfileSlug });
}
