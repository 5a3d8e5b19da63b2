import { InvariantError } from '@/core/errors';
import { getOwn } from '@/core/store/keyedRecord';
import type { StoreState } from '@/core/store/storeState';

import type { JobContract, JobContractCollection } from './jobContract';
import { updateJobContractsByIdStoreState } from './jobContractStore';

type Lists = Pick<StoreState, 'jobContractsById' | 'jobContractCollectionsById'>;

interface ContractList {
  /** Whose view of them it is. */
  readonly isClient: boolean;
  /** Without one, those for all posts. */
  readonly jobPostSlug: string | null;
}

export function getJobContractCollectionId({ isClient, jobPostSlug }: ContractList): string {
  return `job-contract-list/client:${isClient}/post:${jobPostSlug || 'all'}`;
}

interface LandedContracts extends Omit<JobContractCollection, 'ids'> {
  readonly contracts: readonly JobContract[];
}

export function addContractsToCollectionStoreState(
  state: Lists,
  { contracts, ...collection }: LandedContracts,
): Lists {
  const { id, fetchKey } = collection;
  const stored = getCollection(state, id, fetchKey);
  const ids = new Set([...contracts.map((contract) => contract.id), ...(stored?.ids ?? [])]);
  return {
    ...updateJobContractsByIdStoreState(state, contracts),
    jobContractCollectionsById: {
      ...state.jobContractCollectionsById,
      [id]: { ...collection, ids: [...ids] },
    },
  };
}

/** A stored list, as long as it answers the same query. */
export function getCollectionContractsFromStoreState(state: Lists, id: string, fetchKey: string) {
  const collection = getCollection(state, id, fetchKey);
  if (!collection?.ids) return null;

  const contracts = collection.ids.map((contractId) => {
    const contract = getOwn(state.jobContractsById, contractId);
    if (!contract) throw new InvariantError(`Missing contract for id ${contractId}`);
    return contract;
  });
  return { ...collection, contracts };
}

export function clearJobContractCollectionsFromStoreState(
  { jobContractCollectionsById }: Pick<StoreState, 'jobContractCollectionsById'>,
  list: ContractList,
): Pick<StoreState, 'jobContractCollectionsById'> {
  return {
    jobContractCollectionsById: { ...jobContractCollectionsById, [getJobContractCollectionId(list)]: null },
  };
}

function getCollection({ jobContractCollectionsById }: Lists, id: string, fetchKey: string) {
  const stored = getOwn(jobContractCollectionsById, id);
  return stored?.fetchKey === fetchKey ? stored : null;
}
