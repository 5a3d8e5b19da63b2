import type { ApiClient } from '@/core/api/ApiClient';
import { type ApiResponse, extractRecord } from '@/core/api/apiRecords';
import { calcCrc32 } from '@/core/api/calcCrc32';
import type { UploadProgress } from '@/core/api/sendUpload';
import { InvariantError } from '@/core/errors';
import type { PickedFile } from '@/ui/media/pickedFile';

import type { WorkWithSecurityInfo } from './workSecurityInfo';

/** The stored work that is made from the same file, so that nobody has to send it again. */
export async function getMatchingWorkFromFile(
  apiClient: ApiClient,
  file: PickedFile,
): Promise<WorkWithSecurityInfo | null> {
  const checksum = await calcCrc32(file.blob).catch((error: unknown) => {
    console.error('Failed CRC32 check', error);
    return null;
  });
  if (!checksum) return null;
  const answer = await apiClient.post('/v2/matching-work', { crc32: String(checksum), size: file.blob.size });
  return extractRecord<WorkWithSecurityInfo>(answer, 'workWithSecurityInfo');
}

interface NewWork {
  readonly forProfileSlug: string;
  readonly isPrivate: boolean;
  readonly copyrightHolder: boolean;
}

interface UploadWorkFromFileParams extends NewWork {
  readonly file: PickedFile;
  readonly onProgress?: (progress: UploadProgress) => void;
}

/** Sends a file into a portfolio. Once the whole file is there, it becomes a work in spite of an `abort`. */
export function uploadWorkFromFile(
  apiClient: ApiClient,
  { file, forProfileSlug, isPrivate, copyrightHolder, onProgress }: UploadWorkFromFileParams,
): { workPromise: Promise<WorkWithSecurityInfo>; abort: () => void } {
  const upload = apiClient.signedUpload(file, { onProgress });
  const addWork = async () => {
    const target = await upload.response;
    const answer =
      target &&
      (await apiClient.post('/v2/uploads/portfolio-signed', {
        profileSlug: forProfileSlug,
        uuid: target.uuid,
        extension: target.extension,
        isPrivate,
        copyrightHolder,
        filename: file.name,
      }));
    return getWorkWithSecurityInfo(answer);
  };
  return { workPromise: addWork(), abort: upload.abort };
}

interface UploadWorkFromUrlParams extends NewWork {
  readonly sourceUrl: string;
  readonly filename: string;
  readonly uploadMethod: 'dropbox' | 'drive';
  /** Opens the member's own files to the service: keep it out of logs and reports. */
  readonly accessToken?: string;
}

/** The service fetches a file that lies with another one. */
export async function uploadWorkFromUrl(
  apiClient: ApiClient,
  { forProfileSlug, ...source }: UploadWorkFromUrlParams,
): Promise<WorkWithSecurityInfo> {
  const answer = await apiClient.post('/v2/uploads/portfolio-url', {
    profileSlug: forProfileSlug,
    ...source,
  });
  return getWorkWithSecurityInfo(answer);
}

interface ReAddDeletedWorkParams {
  readonly profileSlug: string;
  readonly isPrivate: boolean;
  readonly copyrightHolder: boolean;
  readonly workSlug: string;
}

export async function reAddDeletedWork(
  apiClient: ApiClient,
  params: ReAddDeletedWorkParams,
): Promise<WorkWithSecurityInfo> {
  const answer = await apiClient.post('/v2/re-add-deleted-work', params);
  const work = extractRecord<WorkWithSecurityInfo>(answer, 'workWithSecurityInfo');
  if (!work) throw new InvariantError('missing work with info after re-add');
  return work;
}

function getWorkWithSecurityInfo(answer: ApiResponse | null): WorkWithSecurityInfo {
  if (!answer) throw new InvariantError('No data in work response');
  const work = extractRecord<WorkWithSecurityInfo>(answer, 'workWithSecurityInfo');
  if (!work) throw new InvariantError('Missing work with security info');
  return work;
}
