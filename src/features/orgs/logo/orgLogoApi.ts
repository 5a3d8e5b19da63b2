import type { ApiClient, SignedUploadUrl } from '@/core/api/ApiClient';

interface UploadLogoParams {
  readonly orgProfileId: number;
  readonly file: SignedUploadUrl;
}

/** Makes a stored file the logo. */
export async function uploadLogo(
  apiClient: ApiClient,
  { orgProfileId, file: { uuid, extension } }: UploadLogoParams,
): Promise<void> {
  await apiClient.post('/v2/uploads/logo-signed', { profileId: orgProfileId, uuid, extension });
}

export async function removeLogo(
  apiClient: ApiClient,
  { profileId }: { readonly profileId: number },
): Promise<void> {
  await apiClient.post('/v2/uploads/remove-logo', { profileId });
}
