import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import type { Profile, ProfileSlug } from '@/domain/profile/profile';
import { fetchProfileDupes } from '@/domain/profile/profileApi';
import { fetchClaimedProfiles, fetchProfileAdminNotes } from '@/domain/profile/staffProfileApi';
import type { SubmissionStatusCounts } from '@/domain/submissions/submission';
import { fetchSubmitterStatusCounts } from '@/domain/submissions/submissionApi';

import type {
  AdminModeProfileAnswer,
  AdminModeProfileInfo,
  SubmissionPaymentAmounts,
} from './adminModeProfileInfo';

/** The sum of no payments may come as null. */
type Sum = number | null;

async function fetchTotalAmountSpent(apiClient: ApiClient, { slug }: ProfileSlug) {
  const path = apiPath`/v2/profiles/${slug}/submission-payment-amounts`;
  const { totalAmountSpent, totalAmountRefunded } = await apiClient.getRequiredRecord<
    Record<keyof SubmissionPaymentAmounts, Sum>
  >(path, 'submissionPaymentAmounts');
  return { totalAmountSpent: totalAmountSpent ?? 0, totalAmountRefunded: totalAmountRefunded ?? 0 };
}

function fetchAdminModeProfileInfo(apiClient: ApiClient, { slug }: ProfileSlug) {
  const path = apiPath`/v2/admin/profiles/${slug}/admin-mode-info`;
  return apiClient.getRequiredRecord<AdminModeProfileAnswer>(path, 'adminModeProfileInfo');
}

/** How many submissions credit the profile, whoever made them. */
export async function fetchSubmissionsCreditedOnCount(apiClient: ApiClient, { slug }: ProfileSlug) {
  const path = apiPath`/v2/admin/profiles/${slug}/submissions-credited-count`;
  const answer = await apiClient.getRequiredRecord<{ readonly submissionsCreditedOnCount: number }>(
    path,
    'submissionsCreditedOnCount',
  );
  return answer.submissionsCreditedOnCount;
}

async function fetchAllSubmissionStats(apiClient: ApiClient, { slug }: ProfileSlug) {
  const [amounts, submissionStatusCounts, submissionsCreditedOnCount] = await Promise.all([
    fetchTotalAmountSpent(apiClient, { slug }),
    fetchSubmitterStatusCounts(apiClient, { slug }),
    fetchSubmissionsCreditedOnCount(apiClient, { slug }),
  ]);
  return { ...amounts, submissionStatusCounts, submissionsCreditedOnCount };
}

/** All that staff see of a profile. */
export async function inspectProfile(
  apiClient: ApiClient,
  { slug, profileType, fetchDupes }: Pick<Profile, 'slug' | 'profileType'> & { readonly fetchDupes: boolean },
): Promise<AdminModeProfileInfo> {
  const submissionStats =
    profileType === 'creative' ? await fetchAllSubmissionStats(apiClient, { slug }) : null;
  const [info, notes, claimedProfiles, potentialDuplicates] = await Promise.all([
    fetchAdminModeProfileInfo(apiClient, { slug }),
    fetchProfileAdminNotes(apiClient, { slug }),
    fetchClaimedProfiles(apiClient, { slug }).catch(() => null),
    fetchDupes ? fetchProfileDupes(apiClient, { slug }).catch(() => null) : null,
  ]);
  return { ...info, notes, claimedProfiles, potentialDuplicates, submissionStats };
}

// What organisations receive

interface Period extends ProfileSlug {
  readonly startDate: number;
  readonly endDate: number;
}

export function fetchOrgSubmissionStatusCounts(apiClient: ApiClient, { slug, ...query }: Period) {
  const path = apiPath`/v2/profiles/${slug}/submission-status-counts`;
  return apiClient.getRequiredRecords<SubmissionStatusCounts[number]>(path, 'submissionStatusCounts', query);
}

interface SubmissionRevenue {
  /** In whole cents of a US dollar. */
  readonly submissionRevenue: Sum;
}

export async function fetchOrgSubmissionRevenue(apiClient: ApiClient, { slug, ...query }: Period) {
  const path = apiPath`/v2/profiles/${slug}/submission-revenue`;
  const answer = await apiClient.getRequiredRecord<SubmissionRevenue>(path, 'submissionRevenue', query);
  return answer.submissionRevenue ?? 0;
}

export async function fetchOrgTotalSubmissionRevenue(apiClient: ApiClient, { slug }: ProfileSlug) {
  const path = apiPath`/v2/profiles/${slug}/total-submission-revenue`;
  const answer = await apiClient.getRequiredRecord<SubmissionRevenue>(path, 'submissionRevenue');
  return answer.submissionRevenue ?? 0;
}
