import { useRef, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import type { AttachmentUpload } from '@/domain/messages/attachmentUploads';
import { type Attachment, createTempAttachment, isImageFile } from '@/ui/media/attachments';
import { loadImage } from '@/ui/media/imageSizes';
import type { PickedFile } from '@/ui/media/pickedFile';
import type { AttachmentPreviewImage } from '@/ui/media/useAttachmentUploader';

import { validateDigitalFile } from './digitalFiles';

/** A file on its way to becoming a digital. */
export interface DigitalFile {
  readonly attachment: Attachment;
  readonly previewImage: AttachmentPreviewImage | null;
  readonly previewUrl: string | null;
}

/** Uploads one file at a time; the checks run meanwhile, so that a good file loses no time. */
export function useModelDigitalAttachmentUploader() {
  const apiClient = useApiClient();
  const [item, setItem] = useState<DigitalFile | null>(null);
  const [error, setError] = useState<Error | null>(null);
  const abortRef = useRef<(() => void) | null>(null);

  function reset() {
    abortRef.current?.();
    abortRef.current = null;
    setItem(null);
    setError(null);
  }

  /** Null for a file that was refused, lost or given up. */
  async function uploadAttachment(file: PickedFile): Promise<AttachmentUpload | null> {
    reset();
    const upload = apiClient.signedUpload(file);
    upload.response.catch(() => undefined); // it may fail while the checks still run
    abortRef.current = upload.abort;
    const isCurrent = () => abortRef.current === upload.abort;
    const attachment = createTempAttachment(file, 'modelDigital');
    setItem({ attachment, previewImage: null, previewUrl: file.data.uri });

    const finish = async (): Promise<AttachmentUpload | null> => {
      const image = isImageFile(file.name) ? await loadImage(file).catch(() => null) : null;
      if (image && isCurrent()) {
        const previewImage = { url: image.src, width: image.width, height: image.height };
        setItem({ attachment, previewImage, previewUrl: file.data.uri });
      }
      await validateDigitalFile(file, image);
      const stored = await upload.response;
      if (!stored || !isCurrent()) return null;
      return { originalFileName: file.name, uuid: stored.uuid, extension: stored.extension };
    };
    return finish().catch((failure: unknown) => {
      upload.abort();
      if (isCurrent()) setError(normalizeError(failure));
      return null;
    });
  }

  return { item, error, uploadAttachment, reset };
}
