import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRecord } from '@/core/api/apiRecords';
import type { StatusCounts } from '@/features/profile/agencyRoster';
import type { Profile } from '@/features/profile/profile';

/** "unverified" until the agency answers somebody who named it as theirs. */
export type ReviewStatus = keyof StatusCounts;

/** One person's place on one agency's roster. */
export interface AgencyProfile {
  readonly agencyId: number;
  readonly reviewStatus: ReviewStatus;
}

export interface AgencyCreativeProfile {
  readonly creative: Profile;
  readonly agencyProfile: AgencyProfile;
}

interface RosterPage {
  readonly agencySlug: string;
  readonly reviewStatus: ReviewStatus;
  readonly includeRejected: boolean;
  readonly offset: number;
  readonly limit: number;
}

interface RosterEntry {
  readonly agencySlug: string;
  readonly creativeSlug: string;
}

export function fetchCreativesForAgency(
  apiClient: ApiClient,
  page: RosterPage,
): Promise<AgencyCreativeProfile[]> {
  const path = apiPath`/v2/agency/${page.agencySlug}/profiles`;
  return apiClient.getRequiredRecords(path, 'agencyCreativeProfile', { ...page });
}

/** Null for somebody who is not on the roster. */
export function fetchAgencyProfile(
  apiClient: ApiClient,
  { agencySlug, creativeSlug }: RosterEntry,
): Promise<AgencyProfile | null> {
  return apiClient.getRecord(apiPath`/v2/agency/${agencySlug}/profiles/${creativeSlug}`, 'agencyProfile');
}

export async function addCreativeToAgency(
  apiClient: ApiClient,
  { agencySlug, creativeSlug }: RosterEntry,
): Promise<AgencyProfile> {
  const answer = await apiClient.post(apiPath`/v2/agency/${agencySlug}/profiles/add/${creativeSlug}`);
  const entry = extractRecord<AgencyProfile>(answer, 'agencyProfile');
  if (!entry) throw new Error('Expecting AgencyToProfile record in response');
  return entry;
}

export async function removeCreativeFromAgency(
  apiClient: ApiClient,
  { agencySlug, creativeSlug }: RosterEntry,
): Promise<void> {
  await apiClient.post(apiPath`/v2/agency/${agencySlug}/profiles/remove/${creativeSlug}`);
}

/** The agency says that it represents the person. */
export async function verifyCreativeForAgency(
  apiClient: ApiClient,
  { agencySlug, creativeSlug }: RosterEntry,
): Promise<void> {
  await apiClient.post(apiPath`/v2/agency/${agencySlug}/profiles/verify/${creativeSlug}`);
}

/** The agency says that it does not represent the person. */
export async function rejectCreativeForAgency(
  apiClient: ApiClient,
  { agencySlug, creativeSlug }: RosterEntry,
): Promise<void> {
  await apiClient.post(apiPath`/v2/agency/${agencySlug}/profiles/reject/${creativeSlug}`);
}

export function fetchAgencyRosterCounts(
  apiClient: ApiClient,
  { slug }: { readonly slug: string },
): Promise<Partial<StatusCounts>> {
  return apiClient.getRequiredRecord(apiPath`/v2/agency/${slug}/review-status-counts`, 'statusCounts');
}
