import { dropUnsent, getUnsentText } from '@/core/storage/unsent';
import { getJobContractThing } from '@/domain/jobs/jobContractApi';

/** What a member does with a contract in a sheet. */
export type ContractStepType = 'respond' | 'withdraw' | 'bid';

/** Where the note beside a step is kept. */
export const getNotePlace = (contractId: number, type: ContractStepType) =>
  `${getJobContractThing(contractId)}/${type}`;

/** Where a sum of the member's own is kept. */
export const getBidPlace = (contractId: number) => `${getJobContractThing(contractId)}/sum`;

/** A step was taken: what was typed for it, or for another one in its place, is over. */
export function dropStepNotes(contractId: number): void {
  for (const type of ['respond', 'withdraw', 'bid'] as const)
    getUnsentText(getNotePlace(contractId, type)).set('');
  dropUnsent(getBidPlace(contractId));
}
