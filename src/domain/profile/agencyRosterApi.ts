import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRequiredRecord } from '@/core/api/apiRecords';
import { change } from '@/core/requests/changes';
import { createRefusal } from '@/core/requests/decideAsSeen';
import { getProfileThing } from '@/core/session/profileThing';
import { t } from '@/core/texts/translations';
import type { ProfileSlug } from '@/domain/profile/profile';
import type { StatusCounts } from '@/features/profile/agencyRoster';

import type { Profile } from './profile';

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

/** Names a roster for its changes. */
export const getRosterThing = (agencySlug: string) => `roster/${agencySlug}`;
export const getRosterEntryThing = ({ agencySlug, creativeSlug }: RosterEntry) =>
  `${getRosterThing(agencySlug)}/${creativeSlug}`;

/** Who is on a roster also shows on the person's own page. */
export const changeRosterEntry = <TAnswer>(entry: RosterEntry, send: () => Promise<TAnswer>) =>
  change([getRosterEntryThing(entry), `${getProfileThing(entry.creativeSlug)}/agency`], send);

/** Null for somebody who is not on the roster. */
export function fetchAgencyProfile(
  apiClient: ApiClient,
  { agencySlug, creativeSlug }: RosterEntry,
): Promise<AgencyProfile | null> {
  return apiClient.getRecord(apiPath`/v2/agency/${agencySlug}/profiles/${creativeSlug}`, 'agencyProfile');
}

export async function addCreativeToAgency(apiClient: ApiClient, entry: RosterEntry): Promise<AgencyProfile> {
  const path = apiPath`/v2/agency/${entry.agencySlug}/profiles/add/${entry.creativeSlug}`;
  const response = await changeRosterEntry(entry, () => apiClient.post(path));
  return extractRequiredRecord(response, 'agencyProfile', 'Expecting AgencyToProfile record in response');
}

export async function removeCreativeFromAgency(apiClient: ApiClient, entry: RosterEntry): Promise<void> {
  const path = apiPath`/v2/agency/${entry.agencySlug}/profiles/remove/${entry.creativeSlug}`;
  await changeRosterEntry(entry, () => apiClient.post(path));
}

/** The agency says that it represents the person. */
export async function verifyCreativeForAgency(apiClient: ApiClient, entry: RosterEntry): Promise<void> {
  const path = apiPath`/v2/agency/${entry.agencySlug}/profiles/verify/${entry.creativeSlug}`;
  await changeRosterEntry(entry, () => apiClient.post(path));
}

/** The agency says that it does not represent the person. Whom a colleague has confirmed meanwhile has heard of it, and stays. */
export async function rejectCreativeForAgency(apiClient: ApiClient, entry: RosterEntry): Promise<void> {
  const path = apiPath`/v2/agency/${entry.agencySlug}/profiles/reject/${entry.creativeSlug}`;
  await changeRosterEntry(entry, async () => {
    const standing = await fetchAgencyProfile(apiClient, entry);
    if (standing?.reviewStatus === 'verified') throw createRefusal(t('decidedMeanwhile'));
    await apiClient.post(path);
  });
}

export function fetchAgencyRosterCounts(
  apiClient: ApiClient,
  { slug }: ProfileSlug,
): Promise<Partial<StatusCounts>> {
  return apiClient.getRequiredRecord(apiPath`/v2/agency/${slug}/review-status-counts`, 'statusCounts');
}
