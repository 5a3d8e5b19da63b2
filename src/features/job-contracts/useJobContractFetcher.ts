import { type StoredFetcherResult, useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { getOwn } from '@/core/store/keyedRecord';
import type { JobContract } from '@/domain/jobs/jobContract';
import { readJobContract } from '@/domain/jobs/jobContractApi';
import { updateJobContractsByIdStoreState } from '@/domain/jobs/jobContractStore';

interface JobContractFetcherOptions {
  readonly contractId: number | null;
  /** Shows until the store has the contract. */
  readonly initialContract?: JobContract | null;
}

/** A contract: as the store knows it at once, then afresh. */
export function useJobContractFetcher({
  contractId,
  initialContract,
}: JobContractFetcherOptions): StoredFetcherResult<JobContract> {
  const { data, ...request } = useStoredFetcher({
    subject: contractId === null ? null : String(contractId),
    read: ({ jobContractsById }, id) => getOwn(jobContractsById, id),
    async load(apiClient, id) {
      const contract = await readJobContract(apiClient, id);
      return (state) => updateJobContractsByIdStoreState(state, [contract]);
    },
  });
  return { data: data ?? (contractId === null ? null : (initialContract ?? null)), ...request };
}
