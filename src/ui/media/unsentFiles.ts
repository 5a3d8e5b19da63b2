import type { SignedUploadUrl } from '@/core/api/ApiClient';
import { isRecord } from '@/core/errors';
import { dropUnsent, getUnsent, keepUnsent } from '@/core/storage/unsent';
import { readBlob } from '@/platform/picker';

import type { PickedFile } from './pickedFile';

/** A picked file, and what the service has of it. */
export interface UnsentFile {
  readonly file: PickedFile;
  readonly purpose: string;
  readonly uploadInfo: SignedUploadUrl | null;
  /** The phone has cleared it away: there is nothing to show any more, nor to upload. */
  readonly isGone?: boolean;
}

/** The file itself stays where the phone put it. */
interface StoredFile extends Pick<UnsentFile, 'purpose' | 'uploadInfo'> {
  readonly file: Omit<PickedFile, 'blob'> & { readonly data: { readonly uri: string } };
}

export function keepUnsentFiles(thing: string, files: readonly UnsentFile[]): void {
  const stored = files.map(({ file: { blob: _content, ...file }, purpose, uploadInfo }): StoredFile => ({
    file,
    purpose,
    uploadInfo: uploadInfo && { ...uploadInfo, url: '' }, // whoever has the address may write there
  }));
  if (stored.length > 0) keepUnsent(thing, stored);
  else dropUnsent(thing);
}

/** What an earlier run of the app left. */
export function restoreUnsentFiles(thing: string): Promise<UnsentFile[]> {
  const stored = getUnsent(thing);
  return Promise.all(Array.isArray(stored) ? stored.filter(isStoredFile).map(restoreFile) : []);
}

async function restoreFile({ file, ...others }: StoredFile): Promise<UnsentFile> {
  const blob = await readBlob(file.data.uri).catch(() => null);
  if (blob) return { ...others, file: { ...file, blob } as PickedFile };
  const rest = { ...file, type: 'documentPicker', blob: new Blob([]) }; // which has no preview
  return { ...others, file: rest as PickedFile, isGone: true };
}

function isStoredFile(value: unknown): value is StoredFile {
  return isRecord(value) && isRecord(value.file) && isRecord(value.file.data);
}
