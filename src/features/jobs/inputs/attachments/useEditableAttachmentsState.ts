import { useState } from 'react';

import { getAttachmentUploads } from '@/features/messaging/bar/attachmentUploads';
import type { Attachment } from '@/ui/media/attachments';
import { type AttachmentItem, useAttachmentUploader } from '@/ui/media/useAttachmentUploader';

/** The files of a record that is being edited: the stored ones that stay, and new ones, which upload at once. */
export function useEditableAttachmentsState({
  initialAttachments,
}: {
  readonly initialAttachments: readonly Attachment[];
}) {
  const [existingAttachments, setExistingAttachments] = useState(initialAttachments);
  const { attachmentItems, onAddAttachments, onRemoveAttachmentItem, onResetAttachmentItems } =
    useAttachmentUploader();

  const onRemoveAttachment = (removed: Attachment | AttachmentItem) => {
    if ('attachment' in removed) onRemoveAttachmentItem(removed);
    else setExistingAttachments((old) => old.filter(({ id }) => id !== removed.id));
  };
  return {
    existingAttachments,
    attachmentItems,
    onAddAttachments,
    onRemoveAttachment,
    /** Starts over from the stored files. */
    resetAttachments(attachments: readonly Attachment[]) {
      setExistingAttachments(attachments);
      onResetAttachmentItems();
    },
    /** Fails when one of the files did not arrive. */
    finishAttachmentUploads: () => getAttachmentUploads(attachmentItems),
  };
}

export type EditableAttachmentsState = ReturnType<typeof useEditableAttachmentsState>;
