import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import type { ApiResponse } from '@/core/api/apiRecords';

interface ProfileMessage {
  /** The recipient's. */
  readonly slug: string;
  readonly body: string;
}

/** Sends a message into the conversation between the member and a profile. */
export function sendProfileMessage(
  apiClient: ApiClient,
  { slug, body }: ProfileMessage,
): Promise<ApiResponse> {
  return apiClient.post(apiPath`/v2/profiles/${slug}/message`, { body });
}
