import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { change } from '@/core/requests/changes';
import { decideAsSeen } from '@/core/requests/decideAsSeen';
import { getProfileThing } from '@/core/session/profileThing';
import { t } from '@/core/texts/translations';
import { ApprovedLevel, RejectedLevel } from '@/core/vocabulary/enums';
import {
  BUSINESS_PROFILE_REJECTED_ARTICLE_ID,
  getHelpCenterUrl,
  PROFILE_REJECTED_ARTICLE_ID,
} from '@/ui/help/helpArticles';

import type { Profile } from './profile';
import { fetchProfileForStaff } from './staffProfileApi';

/** The profile as staff saw it when they decided. */
type ReviewedProfile = Pick<Profile, 'slug' | 'securityLevel'>;

/** Until staff decide, a profile moves on by what its member does. */
const isDecided = (level: number) => level === RejectedLevel || level >= ApprovedLevel;

/** Sends what staff make of a profile, unless a colleague has decided otherwise since they saw it. */
export const decideOnProfile = (
  apiClient: ApiClient,
  { slug, securityLevel: seen }: ReviewedProfile,
  wanted: number,
  send: () => Promise<unknown>,
) => {
  const thing = `${getProfileThing(slug)}/review`;
  const read = async () => {
    const { securityLevel } = await fetchProfileForStaff(apiClient, { slug });
    return isDecided(securityLevel) ? securityLevel : seen;
  };
  return change(thing, () => decideAsSeen({ thing, seen, wanted, read, send }));
};

export async function approveProfile(apiClient: ApiClient, profile: ReviewedProfile): Promise<void> {
  const path = apiPath`/v2/admin/profiles/${profile.slug}/approve`;
  await decideOnProfile(apiClient, profile, ApprovedLevel, () => apiClient.post(path, {}));
}

/** The service keeps the reason, and sends it to the member when asked to. */
export async function rejectProfile(
  apiClient: ApiClient,
  {
    sendEmail,
    ...profile
  }: ReviewedProfile & Pick<Profile, 'organizationAccountType'> & { readonly sendEmail: boolean },
): Promise<void> {
  const article = profile.organizationAccountType
    ? BUSINESS_PROFILE_REJECTED_ARTICLE_ID
    : PROFILE_REJECTED_ARTICLE_ID;
  const reason = t('profileRejectedEmail', { helpUrl: getHelpCenterUrl(article) });
  const path = apiPath`/v2/admin/profiles/${profile.slug}/reject`;
  await decideOnProfile(apiClient, profile, RejectedLevel, () => apiClient.post(path, { reason, sendEmail }));
}
