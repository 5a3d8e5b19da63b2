import type { ApiClient } from '@/core/api/ApiClient';
import { extractRecord } from '@/core/api/apiRecords';
import type { UploadHandle } from '@/core/api/sendUpload';
import { InvariantError } from '@/core/errors';
import type { Work } from '@/features/work/work';
import type { PickedFile } from '@/ui/media/pickedFile';

import type { CropBox } from './cropping';

interface Headshot {
  /** What the service made of the picture. */
  readonly work: Pick<Work, 'id'>;
}

interface UploadHeadshotParams {
  readonly profileId: number;
  readonly file: PickedFile;
}

/** Sends a picture from which a headshot will be cut. Null when it was aborted on the way. */
export function uploadHeadshot(
  apiClient: ApiClient,
  { profileId, file }: UploadHeadshotParams,
): UploadHandle<Headshot> {
  const { response, abort } = apiClient.signedUpload(file);
  const addHeadshot = async () => {
    const stored = await response;
    if (!stored) return null;
    const { uuid, extension } = stored;
    const answer = await apiClient.post('/v2/uploads/profile-headshot', { profileId, uuid, extension });
    const headshot = extractRecord<Headshot>(answer, 'headshot');
    if (!headshot) throw new InvariantError('missing headshot after upload');
    return headshot;
  };
  return { response: addHeadshot(), abort };
}

interface CropHeadshotParams {
  readonly profileId: number;
  readonly workId: number;
  readonly box: CropBox;
}

/** From now on this part of the picture is the headshot. */
export async function cropHeadshot(
  apiClient: ApiClient,
  { profileId, workId, box: { left: x, top: y, width: size } }: CropHeadshotParams,
): Promise<void> {
  await apiClient.post('/v2/crop-profile-headshot', { profileId, workId, x, y, size });
}
