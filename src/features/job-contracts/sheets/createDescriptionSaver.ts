import type { ApiClient } from '@/core/api/ApiClient';
import { getJobPaymentInfo } from '@/features/jobs/jobPaymentInfo';
import type { AttachmentUpload } from '@/features/jobs/jobPostApi';

import type { JobContract } from '../jobContract';
import { fetchJobContract } from '../jobContractApi';
import {
  addAttachmentToJobContract,
  removeAttachmentFromJobContract,
  updateJobContractAsApplicant,
} from '../jobContractChangesApi';

interface Description {
  readonly message: string;
  readonly note: string;
  readonly removedAttachmentIds: readonly number[];
  readonly finishUploads: () => Promise<readonly AttachmentUpload[]>;
}

/** Saves an applicant's text and files step by step. After a failure, the next try does only what is left. */
export function createDescriptionSaver(apiClient: ApiClient, contract: JobContract) {
  const contractId = contract.id;
  const done = new Set<number | string>();
  let savedMessage = contract.initialMessage;
  let isFirstTry = true;
  let isNoteSent = false;

  return async ({ message, note, removedAttachmentIds, finishUploads }: Description): Promise<void> => {
    // The note goes with the first change that arrives.
    const send = async (change: (changeLogNote: string | null) => Promise<void>) => {
      await change(isNoteSent ? null : note.trim() || null);
      isNoteSent = true;
    };
    const known = isFirstTry ? contract : null;
    isFirstTry = false;

    if (message !== savedMessage) {
      // What the other side did meanwhile stays as it is.
      const latest = known ?? (await fetchJobContract(apiClient, { contractId })) ?? contract;
      const payment = getJobPaymentInfo(latest);
      await send((changeLogNote) =>
        updateJobContractAsApplicant(apiClient, {
          contractId,
          updates: { ...payment, expectedVersion: latest.version, initialMessage: message, changeLogNote },
        }),
      );
      savedMessage = message;
    }

    const uploads = await finishUploads();
    for (const attachmentId of removedAttachmentIds.filter((id) => !done.has(id))) {
      await send((changeLogNote) =>
        removeAttachmentFromJobContract(apiClient, { contractId, attachmentId, changeLogNote }),
      );
      done.add(attachmentId);
    }
    for (const uploadInfo of uploads.filter(({ uuid }) => !done.has(uuid))) {
      await send((changeLogNote) =>
        addAttachmentToJobContract(apiClient, { contractId, uploadInfo, changeLogNote }),
      );
      done.add(uploadInfo.uuid);
    }
  };
}
