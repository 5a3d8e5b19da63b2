import type { ApiClient } from '@/core/api/ApiClient';
import type { PickedFile } from '@/ui/media/pickedFile';

interface UploadLogoParams {
  readonly file: PickedFile;
  readonly orgProfileId: number;
}

export async function uploadLogo(
  apiClient: ApiClient,
  { file, orgProfileId }: UploadLogoParams,
): Promise<void> {
  const stored = await apiClient.signedUpload(file).response;
  if (!stored) return;
  const { uuid, extension } = stored;
  await apiClient.post('/v2/uploads/logo-signed', { profileId: orgProfileId, uuid, extension });
}

export async function removeLogo(
  apiClient: ApiClient,
  { profileId }: { readonly profileId: number },
): Promise<void> {
  await apiClient.post('/v2/uploads/remove-logo', { profileId });
}
