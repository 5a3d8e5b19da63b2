import type { ApiClient, SignedUploadUrl } from '@/core/api/ApiClient';
import { uploadHeroFor } from '@/features/orgs/cover/heroApi';
import type { CropBox } from '@/features/profile-edit/headshot/cropping';

interface CallId {
  readonly categoryId: number;
}

export const uploadHero = (
  apiClient: ApiClient,
  { categoryId, file }: CallId & { readonly file: SignedUploadUrl },
) => uploadHeroFor(apiClient, file, { path: '/v2/uploads/category-hero', owner: { categoryId } });

interface CropHeroParams extends CallId {
  readonly workId: number;
  readonly dims: CropBox;
}

/** From now on this part of the picture is the cover. */
export async function cropHero(
  apiClient: ApiClient,
  { categoryId, workId, dims: { left: x, top: y, width, height } }: CropHeroParams,
): Promise<void> {
  await apiClient.post('/v2/crop-category-hero', { categoryId, workId, x, y, width, height });
}
