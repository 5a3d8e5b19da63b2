import type { AttachmentItem, useAttachmentUploader } from '@/ui/media/useAttachmentUploader';

/** A stored file, as a message names it. */
export interface AttachmentUpload {
  readonly uuid: string;
  readonly extension: string;
  readonly originalFileName: string;
}

type PickedFiles = Pick<ReturnType<typeof useAttachmentUploader>, 'getAttachmentItems' | 'retryAttachments'>;

/**
 * Waits for files that are still on their way, also for those that failed before and are sent again. Gives those that are
 * there by then: the member may have taken some out meanwhile, and added others. Fails when one of them did not make it.
 */
export async function getAttachmentUploads({
  getAttachmentItems: getItems,
  retryAttachments,
}: PickedFiles): Promise<AttachmentUpload[]> {
  retryAttachments();
  const ended = new Set<AttachmentItem['uploadInfoPromise']>();
  const getNext = () => getItems().find(({ uploadInfoPromise }) => !ended.has(uploadInfoPromise));
  for (let next = getNext(); next; next = getNext()) {
    ended.add(next.uploadInfoPromise);
    await next.uploadInfoPromise.catch(() => null);
  }
  const uploads = await Promise.all(
    getItems().map(async ({ attachment, uploadInfoPromise }) => {
      const info = await uploadInfoPromise;
      return info && { uuid: info.uuid, extension: info.extension, originalFileName: attachment.filename };
    }),
  );
  return uploads.filter((upload) => upload !== null); // an upload that was stopped
}
