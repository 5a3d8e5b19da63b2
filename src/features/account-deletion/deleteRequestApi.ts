import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { type ApiResponse, extractRecords } from '@/core/api/apiRecords';
import type { ProfileSlug } from '@/domain/profile/profile';

import type {
  DeleteProfileInfo,
  DeleteRequestSource,
  ProfileClearOutInventory,
  ProfileDeleteInventory,
  ProfileSupportRequest,
} from './supportRequest';

interface DeleteRequest extends ProfileSlug {
  readonly requestSource: DeleteRequestSource;
  /** Whether the member is told by e-mail that the profile is gone. */
  readonly sendDeleteEmail: boolean;
  readonly reason?: string | null;
  readonly extraInfo?: string | null;
  /** Only from staff: another address for that e-mail, and its text. */
  readonly contactEmail?: string | null;
  readonly emailBody?: string | null;
}

export async function addProfileDeleteRequest(
  apiClient: ApiClient,
  { slug, ...request }: DeleteRequest,
): Promise<ProfileSupportRequest> {
  return readRequest(await apiClient.post(apiPath`/v2/profiles/${slug}/request-delete`, request));
}

export async function addOrgProfileDeleteRequest(
  apiClient: ApiClient,
  { slug, ...request }: DeleteRequest,
): Promise<ProfileSupportRequest> {
  return readRequest(await apiClient.post(apiPath`/v2/organizations/${slug}/request-delete`, request));
}

/** Without the request in the answer nobody knows whether it was taken. */
function readRequest(answer: ApiResponse): ProfileSupportRequest {
  const [request] = extractRecords<ProfileSupportRequest>(answer, 'profileSupportRequest') ?? [];
  if (!request) throw new Error('Expecting profile support request in response');
  return request;
}

export function getDeleteRequestForProfile(
  apiClient: ApiClient,
  { slug }: ProfileSlug,
): Promise<ProfileSupportRequest | null> {
  return apiClient.getRecord(apiPath`/v2/profiles/${slug}/delete-request`, 'profileSupportRequest');
}

/** From when to when the service looks; without these it chooses. Times are milliseconds since the epoch. */
export interface DeleteInfoQuery extends ApiQuery {
  readonly recentUnpublishedSubmissionsStartDate?: number;
  readonly recentUnpublishedSubmissionsEndDate?: number;
  readonly unpublishedSubmissionsPublicationDateCutoff?: number;
  readonly changeLogStartDate?: number;
  readonly changeLogEndDate?: number;
  readonly minDupeConfidenceScore?: number;
}

export function fetchDeleteInfo(
  apiClient: ApiClient,
  { slug, ...query }: ProfileSlug & DeleteInfoQuery,
): Promise<DeleteProfileInfo> {
  const path = apiPath`/v2/profiles/${slug}/delete-request-info`;
  return apiClient.getRequiredRecord(path, 'deleteProfileInfo', query);
}

export function fetchDeleteInventory(
  apiClient: ApiClient,
  { slug, ...query }: ProfileSlug & { readonly deletingSubmissions: boolean },
): Promise<ProfileDeleteInventory> {
  const path = apiPath`/v2/profiles/${slug}/delete-inventory`;
  return apiClient.getRequiredRecord(path, 'profileDeleteInventory', query);
}

export function fetchClearOutInventory(
  apiClient: ApiClient,
  { slug }: ProfileSlug,
): Promise<ProfileClearOutInventory> {
  const path = apiPath`/v2/profiles/${slug}/clear-out-inventory`;
  return apiClient.getRequiredRecord(path, 'profileClearOutInventory');
}

/** A magazine takes no more submissions, and keeps those that it has. */
export async function closePublisher(
  apiClient: ApiClient,
  { slug, ...details }: ProfileSlug & Readonly<Record<string, unknown>>,
): Promise<void> {
  await apiClient.post(apiPath`/v2/organizations/${slug}/close-publisher`, details);
}

export async function reopenPublisher(apiClient: ApiClient, { slug }: ProfileSlug): Promise<void> {
  await apiClient.post(apiPath`/v2/organizations/${slug}/reopen-publisher`);
}
