import type { ApiClient } from '@/core/api/ApiClient';
import { isUnanswered } from '@/core/api/ApiError';
import { createQueue } from '@/core/requests/createQueue';
import { reportError } from '@/core/tracking/reportError';
import type { JobContract } from '@/features/jobs/jobContract';
import { fetchJobContract } from '@/features/jobs/jobContractApi';
import {
  addAttachmentToJobContract,
  proposeJobContractAsApplicant,
  removeAttachmentFromJobContract,
  updateJobContractAsApplicant,
} from '@/features/jobs/jobContractChangesApi';
import type { JobPaymentInfo } from '@/features/jobs/jobPost';
import type { AttachmentUpload } from '@/features/jobs/jobPostApi';
import type { Attachment } from '@/ui/media/attachments';

const PAUSE_MS = 1000;
const RETRY_MS = 5000;

/** What the member has written, chosen and attached. */
export interface ProposalValues {
  readonly message: string;
  readonly payment: JobPaymentInfo;
  /** Files that the proposal had when it was opened, and that the member took away. */
  readonly removedAttachmentIds: readonly number[];
  /** Gives the files that were added, once all have arrived. */
  readonly finishUploads: () => Promise<readonly AttachmentUpload[]>;
}

interface DraftOptions {
  readonly contract: JobContract;
  /** `false` once the member who typed is gone. */
  readonly isWanted: () => boolean;
  readonly onSaved: (contract: JobContract) => void;
}

export type ProposalDraft = ReturnType<typeof createProposalDraft>;

/**
 * Keeps a proposal that is being written: it saves when the member pauses, one save after the other, and goes on when
 * they have left the screen. What is sent or discarded is not touched any more.
 */
export function createProposalDraft(apiClient: ApiClient, { contract, isWanted, onSaved }: DraftOptions) {
  const inOrder = createQueue();
  /** Of the files that were added here. */
  const ownUuids = new Set<string>();
  let values: ProposalValues | null = null;
  /** Unknown after a failure: the change may have arrived all the same. */
  let latest: JobContract | null = contract;
  let timer: ReturnType<typeof setTimeout> | null = null;
  let isQueued = false;
  let isOver = false;
  /** What kept the last words from the service; null when it has them. */
  let failure: unknown = null;

  const read = async () => {
    const answer = await fetchJobContract(apiClient, { contractId: contract.id });
    if (!answer) throw new Error('Missing job contract');
    return answer;
  };

  const save = async (): Promise<JobContract> => {
    const before = latest ?? (await read());
    if (!values || before.status !== 'draft') return before;
    latest = null;
    await sendProposalValues(apiClient, { before, values, ownUuids });
    latest = await read();
    onSaved(latest);
    return latest;
  };

  const stopWaiting = () => {
    if (timer) clearTimeout(timer);
    timer = null;
  };

  const saveLater = () => {
    timer = null;
    if (isQueued) return;
    isQueued = true;
    inOrder(async () => {
      isQueued = false;
      failure = null;
      if (!isOver && isWanted()) await save();
    }).catch((error: unknown) => {
      if (!isUnanswered(error)) return reportError(error);
      failure = error;
      if (!isOver) timer ??= setTimeout(saveLater, RETRY_MS);
    });
  };

  return {
    /** Takes what the member has changed; it is saved when they pause. */
    change(next: ProposalValues) {
      values = next;
      if (isOver) return;
      stopWaiting();
      timer = setTimeout(saveLater, PAUSE_MS);
    },

    /** Saves at once, after what is being saved. */
    save() {
      stopWaiting();
      return inOrder(save);
    },

    /** Saves and sends; the member may change their mind until the sending begins. */
    send(isAgreed: () => boolean): Promise<boolean> {
      stopWaiting();
      return inOrder(async () => {
        const { version, status } = await save();
        // The last try may have got through, and only its answer was lost.
        if (status !== 'draft') {
          isOver = true;
          return true;
        }
        if (!isAgreed()) return false;
        latest = null;
        await proposeJobContractAsApplicant(apiClient, {
          contractId: contract.id,
          expectedVersion: version,
          changeLogNote: null,
        });
        isOver = true;
        return true;
      });
    },

    /** Saves nothing any more; gives what goes on all the same. */
    end() {
      isOver = true;
      stopWaiting();
      return () => {
        isOver = false;
        if (values) saveLater();
      };
    },

    /** Ends once all that was typed is saved, and fails while the service cannot be reached. */
    async settle() {
      if (timer) {
        stopWaiting();
        saveLater();
      }
      await inOrder(() => undefined);
      if (failure && !isOver && isWanted()) throw failure;
    },
  };
}

interface SentProposalValues {
  /** The proposal as the service has it. */
  readonly before: JobContract;
  readonly values: ProposalValues;
  /** Gets to know the files that are added now. */
  readonly ownUuids: Set<string>;
}

/** Words and payment go first; then the files that are gone, and the new ones. */
async function sendProposalValues(apiClient: ApiClient, { before, values, ownUuids }: SentProposalValues) {
  const contractId = before.id;
  const { message, payment, removedAttachmentIds, finishUploads } = values;
  await updateJobContractAsApplicant(apiClient, {
    contractId,
    updates: { ...payment, initialMessage: message, expectedVersion: before.version, changeLogNote: null },
  });

  const uploads = await finishUploads();
  const uuids = new Set(uploads.map(({ uuid }) => uuid));
  const isDropped = ({ id, uuid }: Attachment) =>
    removedAttachmentIds.includes(id) || (ownUuids.has(uuid) && !uuids.has(uuid));
  for (const { id: attachmentId } of before.attachments.filter(isDropped)) {
    await removeAttachmentFromJobContract(apiClient, { contractId, attachmentId, changeLogNote: null });
  }
  const known = new Set(before.attachments.map(({ uuid }) => uuid));
  for (const uploadInfo of uploads.filter(({ uuid }) => !known.has(uuid))) {
    ownUuids.add(uploadInfo.uuid);
    await addAttachmentToJobContract(apiClient, { contractId, uploadInfo, changeLogNote: null });
  }
}
