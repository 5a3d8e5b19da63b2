import { useRef, useState } from 'react';

import type { SignedUploadUrl } from '@/core/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';

import { type Attachment, createTempAttachment, isImageFile } from './attachments';
import { loadImage } from './imageSizes';
import type { PickedFile } from './pickedFile';

export interface AttachmentPreviewImage {
  readonly url: string;
  readonly width: number;
  readonly height: number;
}

/** A picked file on its way to the service; its temporary attachment's id names it. */
export interface AttachmentItem {
  readonly attachment: Attachment;
  /** Nothing when the upload was aborted. */
  readonly uploadInfoPromise: Promise<SignedUploadUrl | null>;
  readonly uploadInfo: SignedUploadUrl | null;
  readonly previewImage: AttachmentPreviewImage | null;
  readonly previewUrl: string | null;
  readonly imageLoading: boolean;
  readonly abort: () => void;
  readonly error: Error | null;
}

const ignore = () => undefined;

/** Uploads files as soon as they are picked, with an item for each to show meanwhile. */
export function useAttachmentUploader() {
  const apiClient = useApiClient();
  const [attachmentItems, setAttachmentItems] = useState<readonly AttachmentItem[]>([]);
  // Resetting must reach the uploads of the latest list, also from a handler drawn earlier.
  const latestItems = useRef(attachmentItems);

  const updateItems = (update: (items: readonly AttachmentItem[]) => readonly AttachmentItem[]) => {
    latestItems.current = update(latestItems.current);
    setAttachmentItems(latestItems.current);
  };

  const updateItem = (id: number, changes: Partial<AttachmentItem>) => {
    updateItems((items) => items.map((item) => (item.attachment.id === id ? { ...item, ...changes } : item)));
  };

  const startUpload = (file: PickedFile, purpose: string): AttachmentItem => {
    const upload = apiClient.signedUpload(file, { onProgress: ignore });
    return {
      attachment: createTempAttachment(file, purpose),
      uploadInfoPromise: upload.response,
      uploadInfo: null,
      previewImage: null,
      previewUrl: null,
      imageLoading: true,
      abort: upload.abort,
      error: null,
    };
  };

  const loadPreview = async (id: number, file: PickedFile) => {
    const image = isImageFile(file.name) ? await loadImage(file).catch(() => null) : null;
    const previewImage = image && { url: image.src, width: image.width, height: image.height };
    updateItem(id, { previewImage, imageLoading: false });
  };

  const onAddAttachments = async (files: readonly PickedFile[], purpose = 'otherDoc') => {
    const added = files.map((file) => ({ file, item: startUpload(file, purpose) }));
    updateItems((items) => [...items, ...added.map(({ item }) => item)]);
    for (const { file, item } of added) void loadPreview(item.attachment.id, file);

    const results = added.map(({ item }) =>
      item.uploadInfoPromise.then(
        (uploadInfo) => ({ uploadInfo, abort: ignore }),
        (error: unknown) => ({ error: normalizeError(error), abort: ignore }),
      ),
    );
    for (const [index, { item }] of added.entries()) {
      // Results take effect in the order of the list. oxlint-disable-next-line no-await-in-loop
      updateItem(item.attachment.id, (await results[index]) ?? {});
    }
  };

  const onRemoveAttachmentItem = (removed: AttachmentItem) => {
    abortQuietly(removed);
    updateItems((items) => items.filter((item) => item.attachment.id !== removed.attachment.id));
  };

  const onResetAttachmentItems = () => {
    const items = latestItems.current;
    updateItems(() => []);
    items.forEach(abortQuietly);
  };

  return { attachmentItems, onAddAttachments, onRemoveAttachmentItem, onResetAttachmentItems };
}

function abortQuietly(item: AttachmentItem) {
  try {
    item.abort();
  } catch {
    // The file is no longer wanted: whether its upload could be stopped changes nothing.
  }
}
