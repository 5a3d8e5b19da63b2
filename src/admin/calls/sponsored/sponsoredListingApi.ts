import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRecord } from '@/core/api/apiRecords';
import type { Profile } from '@/domain/profile/profile';

/** A time during which a call stands among the sponsored ones. Dates are milliseconds since the epoch. */
export interface CallForWorkSponsoredListing {
  readonly id: number;
  readonly startDate: number;
  readonly endDate: number;
  /** Staff can switch a listing off. */
  readonly enabled: boolean;
  /** It is in force right now. */
  readonly active: boolean;
  readonly note: string | null;
  readonly createdBy: Pick<Profile, 'fullName'>;
  readonly dateCreated: number;
  readonly updatedBy: Pick<Profile, 'fullName'> | null;
  readonly dateUpdated: number | null;
}

export interface SponsoredListingChanges {
  readonly startDate: number;
  readonly endDate: number;
  /** The service moves the start, or the end, to its usual time of that day. */
  readonly useDefaultStartTime: boolean;
  readonly useDefaultEndTime: boolean;
  readonly note?: string;
}

interface ListingId {
  readonly listingId: number;
}

interface CallListings {
  readonly callForWorkId: number;
  readonly includeExpired: boolean;
}

export function fetchSponsoredListingsForCallForWork(
  apiClient: ApiClient,
  { callForWorkId, includeExpired }: CallListings,
) {
  const path = apiPath`/v2/admin/calls-for-work/${callForWorkId}/sponsored`;
  return apiClient.getRequiredRecords<CallForWorkSponsoredListing>(path, 'callForWorkSponsoredListing', {
    includeExpired,
  });
}

export function addSponsoredListing(
  apiClient: ApiClient,
  listing: SponsoredListingChanges & { readonly callForWorkId: number },
): Promise<CallForWorkSponsoredListing> {
  return postListing(apiClient, '/v2/admin/calls-for-work/sponsored/add', listing);
}

export function editSponsoredListing(
  apiClient: ApiClient,
  { listingId, ...changes }: SponsoredListingChanges & ListingId,
): Promise<CallForWorkSponsoredListing> {
  return postListing(apiClient, apiPath`/v2/admin/calls-for-work/sponsored/${listingId}/edit`, changes);
}

export function setSponsoredListingEnabled(
  apiClient: ApiClient,
  { listingId, enabled }: ListingId & { readonly enabled: boolean },
): Promise<CallForWorkSponsoredListing> {
  const path = apiPath`/v2/admin/calls-for-work/sponsored/${listingId}/set-enabled/${String(enabled)}`;
  return postListing(apiClient, path);
}

export async function deleteSponsoredListing(apiClient: ApiClient, { listingId }: ListingId): Promise<void> {
  await apiClient.delete(apiPath`/v2/admin/calls-for-work/sponsored/${listingId}`);
}

async function postListing(apiClient: ApiClient, path: string, body?: object) {
  const answer = await apiClient.post(path, body);
  const listing = extractRecord<CallForWorkSponsoredListing>(answer, 'callForWorkSponsoredListing');
  if (!listing) throw new Error('Expected CallForWorkSponsoredListing in response');
  return listing;
}
