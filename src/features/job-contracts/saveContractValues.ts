import type { ApiClient } from '@/core/api/ApiClient';
import type { JobContract } from '@/domain/jobs/jobContract';
import {
  addAttachmentToJobContract,
  removeAttachmentFromJobContract,
  updateJobContractAsApplicant,
} from '@/domain/jobs/jobContractChangesApi';
import { jobPaymentInfoEquals } from '@/domain/jobs/jobPaymentInfo';
import type { JobPaymentInfo } from '@/domain/jobs/jobPost';
import { type FileChanges, getOpenFileChanges } from '@/features/jobs/inputs/attachments/fileChanges';

export interface ContractValues {
  readonly message: string;
  readonly payment: JobPaymentInfo;
  /** Fails when a new file did not arrive. */
  readonly finishFiles: () => Promise<FileChanges>;
  readonly note?: string | null;
}

/**
 * Saves what an applicant wrote and attached, as far as the contract lacks it: words and payment first, then the files. The
 * note goes with the first change. Gives the new files, which the contract has then.
 */
export async function saveContractValues(
  apiClient: ApiClient,
  contract: JobContract,
  { message, payment, finishFiles, note = null }: ContractValues,
): Promise<FileChanges['uploads']> {
  const { id: contractId, version: expectedVersion, initialMessage } = contract;
  let openNote = note;
  const takeNote = () => {
    const changeLogNote = openNote;
    openNote = null;
    return { changeLogNote };
  };

  if (message !== initialMessage || !jobPaymentInfoEquals(contract, payment)) {
    await updateJobContractAsApplicant(apiClient, {
      contractId,
      updates: { ...payment, initialMessage: message, expectedVersion, ...takeNote() },
    });
  }
  const files = await finishFiles();
  const { added, removedIds } = getOpenFileChanges(contract.attachments, files);
  for (const attachmentId of removedIds) {
    await removeAttachmentFromJobContract(apiClient, { contractId, attachmentId, ...takeNote() });
  }
  for (const uploadInfo of added) {
    await addAttachmentToJobContract(apiClient, { contractId, uploadInfo, ...takeNote() });
  }
  return files.uploads;
}
