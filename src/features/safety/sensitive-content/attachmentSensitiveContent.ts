import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { isLoggedIn, type Session } from '@/core/session/session';
import { isRep, isSupportAdmin } from '@/domain/profile/permissions';

export interface SensitiveAttachment {
  readonly id: number;
  /** The profile that sent the file, where the service tells it. */
  readonly uploaderId?: number | null;
}

interface AttachmentMark {
  readonly attachmentId: number;
  readonly hasSensitiveContent: boolean;
}

export async function setAttachmentSensitiveContent(
  apiClient: ApiClient,
  { attachmentId, hasSensitiveContent }: AttachmentMark,
): Promise<void> {
  await apiClient.post(apiPath`/v2/attachments/${attachmentId}/set-sensitive-content`, {
    hasSensitiveContent,
  });
}

export function canEditAttachment(
  session: Session,
  { uploaderId }: Pick<SensitiveAttachment, 'uploaderId'>,
): boolean {
  if (!isLoggedIn(session)) return false;
  const isUploader =
    uploaderId != null && (session.profile.id === uploaderId || isRep(session, { id: uploaderId }));
  return isUploader || isSupportAdmin(session);
}
