import { useState, useSyncExternalStore } from 'react';

import type { ApiClient, SignedUploadUrl } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { createListeners } from '@/core/createListeners';
import { normalizeError } from '@/core/errors';
import { onUnsentOwner } from '@/core/storage/unsent';

import { type Attachment, createTempAttachment, isImageFile } from './attachments';
import { loadImage } from './imageSizes';
import type { PickedFile } from './pickedFile';
import { keepUnsentFiles, restoreUnsentFiles, type UnsentFile } from './unsentFiles';

export interface AttachmentPreviewImage {
  readonly url: string;
  readonly width: number;
  readonly height: number;
}

/** A picked file on its way to the service; its temporary attachment's id names it. */
export interface AttachmentItem {
  readonly file: PickedFile;
  readonly attachment: Attachment;
  /** Nothing when the upload was aborted. */
  readonly uploadInfoPromise: Promise<SignedUploadUrl | null>;
  readonly uploadInfo: SignedUploadUrl | null;
  readonly previewImage: AttachmentPreviewImage | null;
  readonly previewUrl: string | null;
  readonly imageLoading: boolean;
  readonly abort: () => void;
  readonly error: Error | null;
  readonly isGone?: boolean;
}

type Uploads = ReturnType<typeof createUploads>;

/** By what the files are for: they go on while the member is elsewhere. */
const keptUploads = new Map<string, Uploads>();

onUnsentOwner(() => keptUploads.clear());

/**
 * Uploads files as soon as they are picked, with an item for each to show meanwhile. Under a name, such as
 * `conversation/7/files`, they wait for the member's return, also when the phone ends the app.
 */
export function useAttachmentUploader(unsentAs?: string) {
  const apiClient = useApiClient();
  const [uploads] = useState(() =>
    unsentAs ? getKeptUploads(apiClient, unsentAs) : createUploads(apiClient),
  );
  const { subscribe, getItems, onAddAttachments, onRemoveAttachmentItem, onResetAttachmentItems } = uploads;
  const attachmentItems = useSyncExternalStore(subscribe, getItems);
  return {
    attachmentItems,
    /** For what goes on while files come and go. */
    getAttachmentItems: getItems,
    /** Sends the files again that did not arrive. */
    retryAttachments: uploads.retry,
    onAddAttachments,
    onRemoveAttachmentItem,
    onResetAttachmentItems,
  };
}

/**
 * What the files were for has those that `arrived`: if somebody takes one out there, it is not sent again. Without these, the
 * member has thrown all of it away.
 */
export function forgetAttachments(
  unsentAs: string,
  arrived?: readonly Pick<SignedUploadUrl, 'uuid'>[],
): void {
  const uploads = keptUploads.get(unsentAs);
  for (const item of uploads?.getItems() ?? []) {
    if (!arrived || arrived.some(({ uuid }) => uuid === item.uploadInfo?.uuid))
      uploads?.onRemoveAttachmentItem(item);
  }
}

function getKeptUploads(apiClient: ApiClient, unsentAs: string): Uploads {
  const known = keptUploads.get(unsentAs);
  if (known) return known;
  const uploads: Uploads = createUploads(apiClient, (items) => {
    // An upload may end after its member has left.
    if (keptUploads.get(unsentAs) === uploads) keepUnsentFiles(unsentAs, items.map(describeFile));
  });
  keptUploads.set(unsentAs, uploads);
  void restoreUnsentFiles(unsentAs).then(uploads.restore);
  return uploads;
}

const describeFile = ({ file, attachment, uploadInfo, isGone }: AttachmentItem): UnsentFile => ({
  file,
  purpose: attachment.purpose,
  uploadInfo,
  isGone,
});

/** `keep` hears of every new list. */
function createUploads(apiClient: ApiClient, keep: (items: readonly AttachmentItem[]) => void = ignore) {
  let items: readonly AttachmentItem[] = [];
  const { subscribe, tell } = createListeners();

  const setItems = (next: readonly AttachmentItem[]) => {
    items = next;
    keep(next);
    tell();
  };
  const updateItem = (id: number, changes: Partial<AttachmentItem>) => {
    setItems(items.map((item) => (item.attachment.id === id ? { ...item, ...changes } : item)));
  };

  const send = ({ file, uploadInfo, isGone }: UnsentFile) => {
    const known = isGone && !uploadInfo ? Promise.reject(new Error('The file is gone')) : uploadInfo;
    const upload = known ? { response: Promise.resolve(known), abort: ignore } : apiClient.signedUpload(file);
    return { uploadInfoPromise: upload.response, abort: upload.abort, error: null };
  };

  const startUpload = (unsent: UnsentFile): AttachmentItem => ({
    file: unsent.file,
    attachment: createTempAttachment(unsent.file, unsent.purpose),
    uploadInfo: unsent.uploadInfo,
    previewImage: null,
    previewUrl: null,
    imageLoading: true,
    isGone: unsent.isGone,
    ...send(unsent),
  });

  const loadPreview = async ({ attachment, file }: AttachmentItem) => {
    const image = isImageFile(file.name) ? await loadImage(file).catch(() => null) : null;
    const previewImage = image && { url: image.src, width: image.width, height: image.height };
    updateItem(attachment.id, { previewImage, imageLoading: false });
  };

  /** All run at once; their results take effect in the order of the list. */
  const awaitResults = async (sent: readonly AttachmentItem[]): Promise<void> => {
    const results = sent.map(getResult);
    for (const [index, { attachment }] of sent.entries()) updateItem(attachment.id, await results[index]!);
  };

  const follow = (added: readonly AttachmentItem[]): Promise<void> => {
    for (const item of added) void loadPreview(item);
    return awaitResults(added);
  };

  return {
    getItems: () => items,
    subscribe,

    /** Goes on with what an earlier run of the app left. */
    restore: (files: readonly UnsentFile[]) => {
      if (files.length === 0) return;
      const restored = files.map(startUpload);
      setItems([...restored, ...items]);
      void follow(restored);
    },

    onAddAttachments: (files: readonly PickedFile[], purpose = 'otherDoc'): Promise<void> => {
      const added = files.map((file) => startUpload({ file, purpose, uploadInfo: null }));
      setItems([...items, ...added]);
      return follow(added);
    },

    retry: () => {
      const again = items
        .filter(({ error }) => error)
        .map((item) => ({ ...item, ...send(describeFile(item)) }));
      if (again.length === 0) return;
      setItems(items.map((item) => again.find(({ attachment }) => attachment === item.attachment) ?? item));
      void awaitResults(again);
    },

    onRemoveAttachmentItem: (removed: AttachmentItem) => {
      abortQuietly(removed);
      setItems(items.filter((item) => item.attachment.id !== removed.attachment.id));
    },

    onResetAttachmentItems: () => {
      const dropped = items;
      setItems([]);
      dropped.forEach(abortQuietly);
    },
  };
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
