import type { AttachmentUpload } from '@/domain/messages/attachmentUploads';
import type { Attachment } from '@/ui/media/attachments';

/** What a member has done to the files of a record. */
export interface FileChanges {
  readonly uploads: readonly AttachmentUpload[];
  readonly removedUuids: readonly string[];
}

/** What is left of it to do, by the files that the record has now: a try before this one may have got through. */
export function getOpenFileChanges(
  stored: readonly Attachment[],
  { uploads, removedUuids }: FileChanges,
): { readonly added: readonly AttachmentUpload[]; readonly removedIds: readonly number[] } {
  const known = new Set(stored.map(({ uuid }) => uuid));
  return {
    added: uploads.filter(({ uuid }) => !known.has(uuid)),
    removedIds: stored.filter(({ uuid }) => removedUuids.includes(uuid)).map(({ id }) => id),
  };
}
