import { useEffect, useEffectEvent, useState } from 'react';

import { useLatestRef } from '@/core/useLatestRef';
import { getAttachmentUploads } from '@/domain/messages/attachmentUploads';
import type { Attachment } from '@/ui/media/attachments';
import { type AttachmentItem, useAttachmentUploader } from '@/ui/media/useAttachmentUploader';

import type { FileChanges } from './fileChanges';

interface EditableAttachmentsOptions {
  /** Those that the record has by now: others may add some, and take some away, while the member edits. */
  readonly attachments: readonly Attachment[];
  /** New files are kept under it until the record has them. */
  readonly unsentAs?: string;
}

/** The files of a record that is being edited: the stored ones that stay, and new ones, which upload at once. */
export function useEditableAttachmentsState({ attachments, unsentAs }: EditableAttachmentsOptions) {
  const [removedUuids, setRemovedUuids] = useState<readonly string[]>([]);
  const { attachmentItems: items, ...uploader } = useAttachmentUploader(unsentAs);
  // A new one may have reached the record all the same, when the answer to a first try got lost.
  const known = new Set([...attachments.map(({ uuid }) => uuid), ...removedUuids]);
  const isKnown = ({ uploadInfo }: AttachmentItem) => uploadInfo !== null && known.has(uploadInfo.uuid);
  const latestRef = useLatestRef({ removedUuids, isKnown });
  const attachmentItems = items.filter((item) => !isKnown(item));
  const forgetKnown = useEffectEvent(() => items.filter(isKnown).forEach(uploader.onRemoveAttachmentItem));
  useEffect(() => forgetKnown(), [items, attachments]);
  const existingAttachments = attachments.filter(({ uuid }) => !removedUuids.includes(uuid));

  const onRemoveAttachment = (removed: Attachment | AttachmentItem) => {
    const isNew = 'attachment' in removed;
    if (isNew) uploader.onRemoveAttachmentItem(removed);
    const uuid = isNew ? removed.uploadInfo?.uuid : removed.uuid;
    if (uuid) setRemovedUuids((old) => [...old, uuid]);
  };
  return {
    existingAttachments,
    attachmentItems,
    onAddAttachments: uploader.onAddAttachments,
    onRemoveAttachment,
    hasChanges: attachmentItems.length > 0 || attachments.some(({ uuid }) => removedUuids.includes(uuid)),
    /** Ends when the new files have arrived, and fails when one did not. What is taken out meanwhile is out. */
    finishFiles: async (): Promise<FileChanges> => {
      const uploads = await getAttachmentUploads({
        ...uploader,
        getAttachmentItems: () =>
          uploader.getAttachmentItems().filter((item) => !latestRef.current.isKnown(item)),
      });
      return { uploads, removedUuids: latestRef.current.removedUuids };
    },
  };
}

export type EditableAttachmentsState = ReturnType<typeof useEditableAttachmentsState>;
