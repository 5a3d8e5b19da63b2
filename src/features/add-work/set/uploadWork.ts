import type { ApiClient } from '@/core/api/ApiClient';
import { getApiUserErrorCode } from '@/core/api/ApiError';
import type { UploadProgress } from '@/core/api/sendUpload';
import { InvariantError, normalizeError } from '@/core/errors';
import { getCreditForProfile } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import type { WorkWithSecurityInfo } from '@/domain/works/workSecurityInfo';
import { uploadWorkFromFile, uploadWorkFromUrl } from '@/domain/works/workUploadApi';

import { AddWorkError, type AddWorkErrorCode } from './AddWorkError';
import type { TempWork } from './workSet';

export interface WorkUpload {
  readonly workPromise: Promise<WorkWithSecurityInfo>;
  /** Absent where nothing can stop the transfer. */
  readonly abort?: () => void;
}

interface UploadWorkParams {
  readonly apiClient: ApiClient;
  readonly forProfile: Profile;
  readonly tempWork: TempWork;
  readonly onProgress: (progress: UploadProgress) => void;
}

/** What the service finds wrong with a file. */
const ERROR_CODES: Readonly<Record<string, AddWorkErrorCode>> = {
  imageTooSmall: 'imageTooSmall',
  brokenImage: 'imageLoadFailed',
  badImageFormat: 'imageLoadFailed',
};

/** Makes a private work of a picked file. */
export function uploadWork({ apiClient, forProfile, tempWork, onProgress }: UploadWorkParams): WorkUpload {
  const credit = getCreditForProfile(tempWork.credits, forProfile.id, { status: null, includeDeleted: true });
  if (!credit) throw new InvariantError('no credit for profile');
  const newWork = {
    forProfileSlug: forProfile.slug,
    isPrivate: tempWork.isPrivate,
    copyrightHolder: credit.copyrightHolder,
  };

  const source = tempWork._source;
  switch (source.type) {
    case 'file': {
      const { workPromise, abort } = uploadWorkFromFile(apiClient, {
        ...newWork,
        file: source.file,
        onProgress,
      });
      return { workPromise: normalizeAddWorkError(workPromise), abort };
    }
    case 'dropbox': {
      const { link: sourceUrl, name: filename } = source.file;
      const file = { sourceUrl, filename, uploadMethod: 'dropbox' } as const;
      return { workPromise: normalizeAddWorkError(uploadWorkFromUrl(apiClient, { ...newWork, ...file })) };
    }
    case 'drive': {
      const { downloadUrl: sourceUrl, name: filename, accessToken } = source.file;
      const file = { sourceUrl, filename, accessToken, uploadMethod: 'drive' } as const;
      return { workPromise: normalizeAddWorkError(uploadWorkFromUrl(apiClient, { ...newWork, ...file })) };
    }
    default:
      throw new InvariantError('work item not a valid type for upload');
  }
}

export async function normalizeAddWorkError<TResult>(workPromise: Promise<TResult>): Promise<TResult> {
  try {
    return await workPromise;
  } catch (error) {
    if (error instanceof AddWorkError) throw error;
    const code = ERROR_CODES[getApiUserErrorCode(error) ?? ''] ?? 'uploadFailed';
    throw new AddWorkError(code, normalizeError(error));
  }
}
