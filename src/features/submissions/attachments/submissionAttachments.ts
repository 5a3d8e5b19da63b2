import type { ApiClient } from '@/core/api/ApiClient';
import { normalizeError } from '@/core/errors';
import { reportError } from '@/core/tracking/reportError';
import type { SubmissionAttachment } from '@/features/submit/submission';
import {
  removeAttachmentFromSubmission,
  uploadSubmissionAttachmentFromFile,
  uploadSubmissionAttachmentFromUrl,
} from '@/features/submit/submissionAttachmentApi';
import type { PickedFile } from '@/ui/media/pickedFile';

import {
  createStoredItem,
  createTempAttachment,
  createTempAttachmentFromDropbox,
  createTempAttachmentFromGoogleDrive,
  type SubmissionAttachmentItem,
  type ThirdPartyFile,
} from './attachmentItems';

type Purpose = SubmissionAttachment['purpose'];

interface NewFile {
  readonly placeholder: SubmissionAttachment;
  readonly upload: () => {
    readonly attachmentPromise: Promise<SubmissionAttachment>;
    readonly abort: (() => void) | null;
  };
}

interface AttachmentsOptions {
  readonly apiClient: ApiClient;
  readonly submissionId: number;
  readonly forProfileSlug: string;
  readonly initialAttachments: readonly SubmissionAttachment[];
  /** Hears of every new list. */
  readonly onChange: (items: readonly SubmissionAttachmentItem[]) => void;
}

/** The files of one submission, as its submitter adds and removes them. */
export function createSubmissionAttachments(options: AttachmentsOptions) {
  const { apiClient, submissionId, forProfileSlug, initialAttachments, onChange } = options;
  let items: readonly SubmissionAttachmentItem[] = initialAttachments.map(createStoredItem);

  const setItems = (next: readonly SubmissionAttachmentItem[]) => {
    items = next;
    onChange(next);
  };
  const findItem = (key: number) => items.find((item) => item.key === key);
  const updateItem = (key: number, changes: Partial<SubmissionAttachmentItem>) =>
    setItems(items.map((item) => (item.key === key ? { ...item, ...changes } : item)));
  const dropItem = (key: number) => setItems(items.filter((item) => item.key !== key));

  const removeStored = ({ id: attachmentId }: SubmissionAttachment) =>
    removeAttachmentFromSubmission(apiClient, { submissionId, attachmentId });

  const addFile = async ({ placeholder: { id: key }, upload }: NewFile) => {
    if (!findItem(key)) return;
    try {
      const { attachmentPromise, abort } = upload();
      updateItem(key, { abort });
      const attachment = await attachmentPromise;
      if (findItem(key)) updateItem(key, { attachment, isTemp: false, abort: null });
      // The member took it back while the service was storing it.
      else removeStored(attachment).catch(reportError);
    } catch (error) {
      updateItem(key, { abort: null, error: normalizeError(error) });
    }
  };

  /** All show at once, and are sent one after the other. */
  const addFiles = async (files: readonly NewFile[]) => {
    const added = files.map(({ placeholder }) => ({ ...createStoredItem(placeholder), isTemp: true }));
    setItems([...items, ...added]);
    for (const file of files) await addFile(file);
  };

  return {
    onAddAttachments: (files: readonly PickedFile[], purpose: Purpose): Promise<void> =>
      addFiles(
        files.map((file) => ({
          placeholder: createTempAttachment(file, purpose),
          upload: () =>
            uploadSubmissionAttachmentFromFile(apiClient, { file, purpose, submissionId, forProfileSlug }),
        })),
      ),

    onAddThirdPartyAttachments: (files: readonly ThirdPartyFile[], purpose: Purpose): Promise<void> =>
      addFiles(
        files.map((picked) => ({
          placeholder:
            picked.type === 'drive'
              ? createTempAttachmentFromGoogleDrive(picked.file, purpose)
              : createTempAttachmentFromDropbox(picked.file, purpose),
          upload: () => ({
            attachmentPromise: uploadSubmissionAttachmentFromUrl(apiClient, {
              ...getLink(picked),
              submissionId,
              purpose,
            }),
            abort: null,
          }),
        })),
      ),

    onRemoveAttachmentItem: async ({ key }: SubmissionAttachmentItem): Promise<void> => {
      const item = findItem(key);
      if (!item) return;
      if (item.isTemp) {
        dropItem(key);
        abortQuietly(item);
        return;
      }
      try {
        await removeStored(item.attachment);
        dropItem(key);
      } catch (error) {
        updateItem(key, { error: normalizeError(error) });
      }
    },
  };
}

function getLink({ type, file }: ThirdPartyFile) {
  return type === 'drive'
    ? {
        uploadMethod: type,
        url: file.downloadUrl,
        filename: file.name,
        accessToken: file.accessToken,
      }
    : { uploadMethod: type, url: file.link, filename: file.name };
}

function abortQuietly({ abort }: SubmissionAttachmentItem) {
  try {
    abort?.();
  } catch {
    // A file that comes through all the same is removed when it arrives.
  }
}
