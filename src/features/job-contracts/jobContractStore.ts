import isDeepEqual from 'fast-deep-equal';

import { copyKeyedRecord, getOwn } from '@/core/store/keyedRecord';
import type { StoreState } from '@/core/store/storeState';

import type { JobContract } from './jobContract';

/** A contract that comes without its post keeps the one that it had; what did not change keeps its identity. */
export function updateJobContractsByIdStoreState(
  { jobContractsById }: Pick<StoreState, 'jobContractsById'>,
  contracts: readonly JobContract[],
): Pick<StoreState, 'jobContractsById'> {
  const changed = contracts.flatMap((contract) => {
    const stored = getOwn(jobContractsById, contract.id);
    const next = stored?.post && !contract.post ? { ...contract, post: stored.post } : contract;
    return isDeepEqual(stored, next) ? [] : [next];
  });
  if (jobContractsById && changed.length === 0) return { jobContractsById };

  const updated = copyKeyedRecord(jobContractsById);
  for (const contract of changed) updated[contract.id] = contract;
  return { jobContractsById: updated };
}
