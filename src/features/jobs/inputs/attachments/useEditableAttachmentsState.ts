import { useState } from 'react';

import { getAttachmentUploads } from '@/features/messaging/bar/attachmentUploads';
import type { Attachment } from '@/ui/media/attachments';
import { type AttachmentItem, useAttachmentUploader } from '@/ui/media/useAttachmentUploader';

import type { FileChanges } from './fileChanges';

/** The files of a record that is being edited: the stored ones that stay, and new ones, which upload at once. */
export function useEditableAttachmentsState({
  initialAttachments,
}: {
  readonly initialAttachments: readonly Attachment[];
}) {
  const [existingAttachments, setExistingAttachments] = useState(initialAttachments);
  const [removedUuids, setRemovedUuids] = useState<readonly string[]>([]);
  const { attachmentItems, onAddAttachments, onRemoveAttachmentItem, onResetAttachmentItems } =
    useAttachmentUploader();

  const onRemoveAttachment = (removed: Attachment | AttachmentItem) => {
    const isNew = 'attachment' in removed;
    if (isNew) onRemoveAttachmentItem(removed);
    else setExistingAttachments((old) => old.filter(({ id }) => id !== removed.id));
    // A new one may have reached the record all the same, when the answer to a first try got lost.
    const uuid = isNew ? removed.uploadInfo?.uuid : removed.uuid;
    if (uuid) setRemovedUuids((old) => [...old, uuid]);
  };
  return {
    existingAttachments,
    attachmentItems,
    onAddAttachments,
    onRemoveAttachment,
    /** Starts over from the stored files. */
    resetAttachments(attachments: readonly Attachment[]) {
      setExistingAttachments(attachments);
      setRemovedUuids([]);
      onResetAttachmentItems();
    },
    /** Ends when the new files have arrived, and fails when one did not. */
    finishFiles: async (): Promise<FileChanges> => ({
      uploads: await getAttachmentUploads(attachmentItems),
      removedUuids,
    }),
  };
}

export type EditableAttachmentsState = ReturnType<typeof useEditableAttachmentsState>;
