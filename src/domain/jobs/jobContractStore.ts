import { getOwn, putEntries } from '@/core/store/keyedRecord';
import { invalidateLists, type ListedRecords } from '@/core/store/storedLists';
import type { StoreState } from '@/core/store/storeState';

import type { JobContract } from './jobContract';
import { getJobContractThing } from './jobContractApi';

export const jobContractRecords: ListedRecords<JobContract> = {
  kind: 'contract for id',
  slugOf: ({ id }) => String(id),
  thingsOf: ({ id }) => [getJobContractThing(id)],
  read: ({ jobContractsById }, id) => getOwn(jobContractsById, id),
  write: updateJobContractsByIdStoreState,
};

export interface JobContractCollectionNames {
  /** Whose view of them it is. */
  readonly isClient: boolean;
  /** Without one, those for all posts. */
  readonly jobPostSlug: string | null;
}

export function getJobContractCollectionId({ isClient, jobPostSlug }: JobContractCollectionNames): string {
  return `job-contract-list/client:${isClient}/post:${jobPostSlug || 'all'}`;
}

/** Lists that no longer hold are fetched anew. */
export function clearJobContractCollectionsFromStoreState(
  state: StoreState,
  names: JobContractCollectionNames,
): Partial<StoreState> {
  return { listsById: invalidateLists(state.listsById, getJobContractCollectionId(names)) };
}

/** A contract that comes without its post keeps the one that it had; what did not change keeps its identity. */
export function updateJobContractsByIdStoreState(
  { jobContractsById }: Pick<StoreState, 'jobContractsById'>,
  contracts: readonly JobContract[],
): Pick<StoreState, 'jobContractsById'> {
  const next = contracts.map((contract) => {
    const post = contract.post ?? getOwn(jobContractsById, contract.id)?.post;
    return post ? { ...contract, post } : contract;
  });
  return { jobContractsById: putEntries(jobContractsById, next, ({ id }) => id) };
}
