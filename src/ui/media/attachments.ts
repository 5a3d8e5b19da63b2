import type { PickedFile } from './pickedFile';

/** A file that belongs to a message, a job, a submission or a model's digitals. */
export interface Attachment {
  /** 0 or below until the service has the file. */
  readonly id: number;
  readonly uuid: string;
  readonly dateCreated: number;
  readonly deletedDate: number | null;
  readonly extension: string;
  readonly filename: string;
  readonly filesize: number;
  readonly purpose: string;
  readonly uploadMethod: string;
  readonly hasSensitiveContent: boolean;
  /** The profile that sent the file, where the service tells it. */
  readonly uploaderId?: number;
}

const IMAGE_EXTENSIONS = new Set(['jpg', 'jpeg', 'gif', 'png', 'webp']);
const VIDEO_EXTENSIONS = new Set(['mp4', 'mov', 'webm']);
const BYTE_UNITS = ['bytes', 'KB', 'MB', 'GB', 'TB'];

let lastTempId = 0;

/** What follows the last dot, in lower case; a name without a dot counts whole. */
export function getFileExtension(filename: string): string {
  return filename.slice(filename.lastIndexOf('.') + 1).toLowerCase();
}

export function isImageFile(filename: string): boolean {
  return IMAGE_EXTENSIONS.has(getFileExtension(filename));
}

export function isVideoFile(filename: string): boolean {
  return VIDEO_EXTENSIONS.has(getFileExtension(filename));
}

export function getNativeFileSize(file: PickedFile): number {
  return file.blob.size;
}

/** A file's size in a few characters: 340 KB, 2.4 GB. */
export function formatBytes(bytes: number, decimals = bytes > 1_000_000_000 ? 1 : 0): string {
  let unit = 0;
  let value = bytes;
  while (Number(value.toFixed(decimals)) >= 1000 && unit < BYTE_UNITS.length - 1) {
    value /= 1000;
    unit += 1;
  }
  return `${Number(value.toFixed(decimals))} ${BYTE_UNITS[unit]}`;
}

/** Stands for a picked file while it uploads. */
export function createTempAttachment(file: PickedFile, purpose: string): Attachment {
  const filesize = getNativeFileSize(file);
  return createTempRecord({ filename: file.name, filesize, purpose, uploadMethod: 'fileupload' });
}

/** Stands for a file that the service doesn't have yet, wherever it comes from. */
export function createTempRecord<
  TFile extends Pick<Attachment, 'filename' | 'filesize' | 'purpose' | 'uploadMethod'>,
>(file: TFile): Attachment & TFile {
  lastTempId -= 1;
  return {
    ...file,
    id: lastTempId,
    uuid: '',
    dateCreated: Date.now(),
    deletedDate: null,
    extension: getFileExtension(file.filename),
    hasSensitiveContent: false,
  };
}

export function isTempAttachment(attachment: Pick<Attachment, 'id'>): boolean {
  return attachment.id <= 0;
}
