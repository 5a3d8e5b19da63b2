import { createTempAttachment as createTempFile, createTempRecord } from '@/ui/media/attachments';
import type { PickedFile } from '@/ui/media/pickedFile';

import type { SubmissionAttachment } from './submission';

/** A file of a submission, or one on its way there. */
export interface SubmissionAttachmentItem {
  /** Names the item for as long as it is listed: the attachment's id changes once the service has the file. */
  readonly key: number;
  readonly attachment: SubmissionAttachment;
  /** It is still being added. */
  readonly isTemp: boolean;
  readonly abort: (() => void) | null;
  /** Why it could not be added or removed. */
  readonly error: Error | null;
}

type Purpose = SubmissionAttachment['purpose'];

interface GoogleDriveFile {
  readonly name: string;
  readonly downloadUrl: string;
  /** Opens the member's own files: keep it out of logs and reports. */
  readonly accessToken: string;
}

interface DropboxFile {
  readonly name: string;
  readonly link: string;
  readonly bytes: number;
}

/** A file that the member picked in a cloud drive. */
export type ThirdPartyFile =
  | { readonly type: 'drive'; readonly file: GoogleDriveFile }
  | { readonly type: 'dropbox'; readonly file: DropboxFile };

export const createTempAttachment = (file: PickedFile, purpose: Purpose): SubmissionAttachment => ({
  ...createTempFile(file, purpose),
  purpose,
  uploadMethod: 'fileupload',
});

export const createTempAttachmentFromGoogleDrive = (
  { name }: GoogleDriveFile,
  purpose: Purpose,
): SubmissionAttachment =>
  createTempRecord({ filename: name, filesize: 0, purpose, uploadMethod: 'drive' as const });

export const createTempAttachmentFromDropbox = (
  { name, bytes }: DropboxFile,
  purpose: Purpose,
): SubmissionAttachment =>
  createTempRecord({ filename: name, filesize: bytes, purpose, uploadMethod: 'dropbox' as const });

export const createStoredItem = (attachment: SubmissionAttachment): SubmissionAttachmentItem => ({
  key: attachment.id,
  attachment,
  isTemp: false,
  abort: null,
  error: null,
});
