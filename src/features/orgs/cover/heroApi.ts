import type { ApiClient, SignedUploadUrl } from '@/core/api/ApiClient';
import { extractRecord } from '@/core/api/apiRecords';
import { InvariantError } from '@/core/errors';
import type { Work } from '@/domain/works/work';
import type { CropBox } from '@/features/profile-edit/headshot/cropping';

/** The service keeps each cover as a work. */
export interface Hero {
  readonly work: Pick<Work, 'id' | 'slug'>;
}

interface UploadHeroParams {
  readonly profileId: number;
  readonly file: SignedUploadUrl;
}

export const uploadHero = (apiClient: ApiClient, { profileId, file }: UploadHeroParams) =>
  uploadHeroFor(apiClient, file, { path: '/v2/uploads/profile-hero', owner: { profileId } });

interface HeroOwner {
  readonly path: string;
  /** What the cover belongs to, as the path's body names it. */
  readonly owner: object;
}

/** Makes a stored picture the cover; its part follows. */
export async function uploadHeroFor(
  apiClient: ApiClient,
  { uuid, extension }: SignedUploadUrl,
  { path, owner }: HeroOwner,
): Promise<Hero> {
  const answer = await apiClient.post(path, { ...owner, uuid, extension });
  const hero = extractRecord<Hero>(answer, 'hero');
  if (!hero) throw new InvariantError('missing hero after upload');
  return hero;
}

interface CropHeroParams {
  readonly profileId: number;
  readonly workId: number;
  readonly box: CropBox;
}

/** From now on this part of the picture is the cover. */
export async function cropHero(
  apiClient: ApiClient,
  { profileId, workId, box: { left: x, top: y, width, height } }: CropHeroParams,
): Promise<void> {
  await apiClient.post('/v2/crop-profile-hero', { profileId, workId, x, y, width, height });
}

export async function removeHero(
  apiClient: ApiClient,
  { profileId }: { readonly profileId: number },
): Promise<void> {
  await apiClient.post('/v2/uploads/remove-profile-hero', { profileId });
}
