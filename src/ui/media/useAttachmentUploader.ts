import { useState } from 'react';

import type { ApiClient, SignedUploadUrl } from '@/core/api/ApiClient';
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

/** Uploads files as soon as they are picked, with an item for each to show meanwhile. */
export function useAttachmentUploader() {
  const apiClient = useApiClient();
  const [attachmentItems, setAttachmentItems] = useState<readonly AttachmentItem[]>([]);
  const [uploads] = useState(() => createUploads(apiClient, setAttachmentItems));
  return { attachmentItems, ...uploads };
}

/** The uploads of one view. `onChange` hears of every new list. */
function createUploads(apiClient: ApiClient, onChange: (items: readonly AttachmentItem[]) => void) {
  let items: readonly AttachmentItem[] = [];

  const setItems = (next: readonly AttachmentItem[]) => {
    items = next;
    onChange(next);
  };
  const updateItem = (id: number, changes: Partial<AttachmentItem>) => {
    setItems(items.map((item) => (item.attachment.id === id ? { ...item, ...changes } : item)));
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

  const onAddAttachments = async (files: readonly PickedFile[], purpose = 'otherDoc'): Promise<void> => {
    const added = files.map((file) => startUpload(file, purpose));
    setItems([...items, ...added]);
    added.forEach((item, index) => void loadPreview(item.attachment.id, files[index]!));

    // All run at once; their results take effect in the order of the list.
    const results = added.map(getResult);
    for (const [index, { attachment }] of added.entries()) updateItem(attachment.id, await results[index]!);
  };

  const onRemoveAttachmentItem = (removed: AttachmentItem) => {
    abortQuietly(removed);
    setItems(items.filter((item) => item.attachment.id !== removed.attachment.id));
  };

  const onResetAttachmentItems = () => {
    const dropped = items;
    setItems([]);
    dropped.forEach(abortQuietly);
  };

  return { onAddAttachments, onRemoveAttachmentItem, onResetAttachmentItems };
}

const ignore = () => undefined;

function getResult({ uploadInfoPromise }: AttachmentItem): Promise<Partial<AttachmentItem>> {
  return uploadInfoPromise.then(
    (uploadInfo) => ({ uploadInfo, abort: ignore }),
    (error: unknown) => ({ error: normalizeError(error), abort: ignore }),
  );
}

function abortQuietly(item: AttachmentItem) {
  try {
    item.abort();
  } catch {
    // The file is no longer wanted: whether its upload could be stopped changes nothing.
  }
}
