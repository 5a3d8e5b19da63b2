import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRequiredRecord } from '@/core/api/apiRecords';
import { change } from '@/core/requests/changes';
import { getDigitalsThing } from '@/core/session/profileThing';
import type { ModelDigitalShotType } from '@/core/vocabulary/enums';
import type { AttachmentUpload } from '@/domain/messages/attachmentUploads';
import type { ProfileModelDigital } from '@/domain/profile/profile';
import type { Attachment } from '@/ui/media/attachments';

interface NewDigital {
  readonly forProfileSlug: string;
  readonly shotType: ModelDigitalShotType;
  readonly uploadInfo: AttachmentUpload;
}

/** Takes the place of the digital that the shot has. */
export async function addModelDigital(
  apiClient: ApiClient,
  { forProfileSlug, ...digital }: NewDigital,
): Promise<ProfileModelDigital> {
  const path = apiPath`/v2/profiles/${forProfileSlug}/add-model-digital`;
  const answer = await change(getDigitalsThing(forProfileSlug), () => apiClient.post(path, digital));
  return extractRequiredRecord(answer, 'profileModelDigital', 'Expected profile model digital in response');
}

export async function removeModelDigital(
  apiClient: ApiClient,
  {
    forProfileSlug,
    shotType,
  }: { readonly forProfileSlug: string; readonly shotType: ProfileModelDigital['shotType'] },
): Promise<void> {
  const path = apiPath`/v2/profiles/${forProfileSlug}/remove-model-digital`;
  await change(getDigitalsThing(forProfileSlug), () => apiClient.post(path, { shotType }));
}

/** Answers once the service has looked at the picture. */
export function pollForSensitiveContent(
  apiClient: ApiClient,
  { id }: Pick<Attachment, 'id'>,
): Promise<Attachment> {
  const path = apiPath`/v2/attachments/${id}/poll-for-sensitive-content`;
  return apiClient.getRequiredRecord<Attachment>(path, 'attachment');
}
