import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRecords } from '@/core/api/apiRecords';
import { change } from '@/core/requests/changes';
import type { ProfileSupportRequestStatus, ProfileSupportRequestType } from '@/core/vocabulary/enums';
import type { ProfileSlug } from '@/domain/profile/profile';
import type {
  AdminProfileSupportRequest,
  ProfileSupportRequest,
} from '@/features/account-deletion/supportRequest';

/** Names all requests for their changes. */
export const SUPPORT_REQUESTS = 'support-request';

const changeRequest = <TAnswer>(id: number | string, send: () => Promise<TAnswer>): Promise<TAnswer> =>
  change(`${SUPPORT_REQUESTS}/${id}`, send);

async function moveRequest(apiClient: ApiClient, id: number, move: string): Promise<void> {
  await changeRequest(id, () => apiClient.post(apiPath`/v2/admin/support-requests/${id}/${move}`));
}

// Deleting at once

export function getAdminDeleteRequestForProfile(apiClient: ApiClient, { slug }: ProfileSlug) {
  const path = apiPath`/v2/admin/profiles/${slug}/delete-request`;
  return apiClient.getRecord<AdminProfileSupportRequest>(path, 'adminProfileSupportRequest');
}

/** Deletes the profile now, past the queue. */
export async function deleteProfile(
  apiClient: ApiClient,
  request: { readonly profileId: number; readonly deleteSubmissions: boolean },
): Promise<void> {
  await changeRequest(`of-${request.profileId}`, () => apiClient.post('/v2/admin/profile/delete', request));
}

/** For a profile that others still need in their records: it stays, empty and closed. */
export async function clearAndLockProfile(apiClient: ApiClient, { slug }: ProfileSlug): Promise<void> {
  const path = apiPath`/v2/admin/profiles/${slug}/clear-and-lock`;
  await changeRequest(`of-${slug}`, () => apiClient.post(path));
}

interface DeleteRequestId {
  readonly deleteRequestId: number;
}

export const cancelDeleteRequest = (apiClient: ApiClient, { deleteRequestId: id }: DeleteRequestId) =>
  moveRequest(apiClient, id, 'cancel-delete-request');

export const unCancelDeleteRequest = (apiClient: ApiClient, { deleteRequestId: id }: DeleteRequestId) =>
  moveRequest(apiClient, id, 'un-cancel-delete-request');

// The queue

interface SupportRequestFilter {
  readonly requestSource?: string | null;
  readonly requestStatus?: ProfileSupportRequestStatus | null;
  readonly requestType?: ProfileSupportRequestType | null;
  /** A name or an e-mail address. */
  readonly profileQuery?: string | null;
  readonly requesterQuery?: string | null;
  /** Archived ones as well. */
  readonly includeDeleted?: boolean | null;
}

export function searchProfileSupportRequestQueue(
  apiClient: ApiClient,
  query: SupportRequestFilter & ApiQuery,
): Promise<AdminProfileSupportRequest[]> {
  return apiClient.getRequiredRecords('/v2/admin/support-requests', 'adminProfileSupportRequest', query);
}

export async function searchProfileSupportRequestQueueCount(
  apiClient: ApiClient,
  query: SupportRequestFilter & ApiQuery,
): Promise<number> {
  const path = '/v2/admin/support-requests/count';
  return (await apiClient.getRequiredRecord<{ count: number }>(path, 'searchCount', query)).count;
}

export async function addProfileSupportRequest(
  apiClient: ApiClient,
  {
    slug,
    ...request
  }: ProfileSlug & { readonly requestType: ProfileSupportRequestType; readonly requestSource: string },
): Promise<ProfileSupportRequest> {
  const path = apiPath`/v2/profiles/${slug}/support-requests/add`;
  const answer = await changeRequest('new', () => apiClient.post(path, request));
  const [added] = extractRecords<ProfileSupportRequest>(answer, 'profileSupportRequest') ?? [];
  if (!added) throw new Error('Expecting profile support request in result');
  return added;
}

interface SupportRequestId {
  readonly supportRequestId: number;
}

const createMove =
  (move: string) =>
  (apiClient: ApiClient, { supportRequestId }: SupportRequestId): Promise<void> =>
    moveRequest(apiClient, supportRequestId, move);

export const archiveProfileSupportRequest = createMove('archive');
export const unarchiveProfileSupportRequest = createMove('unarchive');
export const cancelProfileSupportRequest = createMove('cancel');
export const unCancelProfileSupportRequest = createMove('un-cancel');

// Notes

interface AdminProfileSupportRequestDetail extends AdminProfileSupportRequest {
  readonly notes: readonly { readonly id: number; readonly note: string }[];
}

export async function addAdminNoteToProfileSupportRequest(
  apiClient: ApiClient,
  { supportRequestId, note }: SupportRequestId & { readonly note: string },
): Promise<AdminProfileSupportRequestDetail> {
  const path = apiPath`/v2/admin/support-requests/${supportRequestId}/note`;
  const answer = await changeRequest(supportRequestId, () => apiClient.post(path, { note }));
  const type = 'adminProfileSupportRequestDetail';
  const [detail] = extractRecords<AdminProfileSupportRequestDetail>(answer, type) ?? [];
  if (!detail) throw new Error('Expecting admin profile support detail in result');
  return detail;
}

export async function removeAdminNoteFromProfileSupportRequest(
  apiClient: ApiClient,
  { supportRequestId, noteId }: SupportRequestId & { readonly noteId: number },
): Promise<void> {
  const path = apiPath`/v2/admin/support-requests/${supportRequestId}/note/${noteId}`;
  await changeRequest(supportRequestId, () => apiClient.delete(path));
}
