import type { AttachmentItem } from '@/ui/media/useAttachmentUploader';

/** A stored file, as a message names it. */
export interface AttachmentUpload {
  readonly uuid: string;
  readonly extension: string;
  readonly originalFileName: string;
}

/** Waits for files that are still on their way. Fails when one of them did not make it. */
export async function getAttachmentUploads(items: readonly AttachmentItem[]): Promise<AttachmentUpload[]> {
  const uploads = await Promise.all(
    items.map(async ({ attachment, error, uploadInfo, uploadInfoPromise }) => {
      if (error) throw error;
      const info = uploadInfo ?? (await uploadInfoPromise);
      return info && { uuid: info.uuid, extension: info.extension, originalFileName: attachment.filename };
    }),
  );
  return uploads.filter((upload) => upload !== null); // the member took the others back meanwhile
}
