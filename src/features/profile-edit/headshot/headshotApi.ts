import type { ApiClient, SignedUploadUrl } from '@/core/api/ApiClient';
import { extractRecord } from '@/core/api/apiRecords';
import { InvariantError } from '@/core/errors';
import type { Work } from '@/domain/works/work';

import type { CropBox } from './cropping';

interface Headshot {
  /** What the service made of the picture. */
  readonly work: Pick<Work, 'id'>;
}

interface UploadHeadshotParams {
  readonly profileId: number;
  readonly file: SignedUploadUrl;
}

/** Makes a stored picture the headshot; its part follows. */
export async function uploadHeadshot(
  apiClient: ApiClient,
  { profileId, file: { uuid, extension } }: UploadHeadshotParams,
): Promise<Headshot> {
  const answer = await apiClient.post('/v2/uploads/profile-headshot', { profileId, uuid, extension });
  const headshot = extractRecord<Headshot>(answer, 'headshot');
  if (!headshot) throw new InvariantError('missing headshot after upload');
  return headshot;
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
