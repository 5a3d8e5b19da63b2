import { apiPath } from '@/core/api/apiPath';
import { config } from '@/core/settings/config';

export type SubmissionAttachmentType = 'attachment' | 'tearsheet';

/** Null for a file that the service doesn't have yet. */
export function getSubmissionAttachmentDownloadUrl(
  submissionId: number,
  attachmentId: number,
  type: SubmissionAttachmentType,
): string | null {
  if (attachmentId <= 0) return null;
  const folder = type === 'attachment' ? 'attachments' : 'tear-sheets';
  return `${config.apiUrl}/api${apiPath`/v2/submissions/${submissionId}/${folder}/${attachmentId}/download`}`;
}
