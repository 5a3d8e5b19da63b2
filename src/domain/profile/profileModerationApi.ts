import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { change } from '@/core/requests/changes';
import { getProfileThing } from '@/core/session/profileThing';
import { t } from '@/core/texts/translations';
import {
  BUSINESS_PROFILE_REJECTED_ARTICLE_ID,
  getHelpCenterUrl,
  PROFILE_REJECTED_ARTICLE_ID,
} from '@/ui/help/helpArticles';

import type { Profile } from './profile';

export async function approveProfile(
  apiClient: ApiClient,
  { slug }: { readonly slug: string },
): Promise<void> {
  const path = apiPath`/v2/admin/profiles/${slug}/approve`;
  await change(`${getProfileThing(slug)}/review`, () => apiClient.post(path, {}));
}

/** The service keeps the reason, and sends it to the member when asked to. */
export async function rejectProfile(
  apiClient: ApiClient,
  {
    slug,
    organizationAccountType,
    sendEmail,
  }: Pick<Profile, 'slug' | 'organizationAccountType'> & { readonly sendEmail: boolean },
): Promise<void> {
  const article = organizationAccountType
    ? BUSINESS_PROFILE_REJECTED_ARTICLE_ID
    : PROFILE_REJECTED_ARTICLE_ID;
  const reason = t('profileRejectedEmail', { helpUrl: getHelpCenterUrl(article) });
  const path = apiPath`/v2/admin/profiles/${slug}/reject`;
  await change(`${getProfileThing(slug)}/review`, () => apiClient.post(path, { reason, sendEmail }));
}
