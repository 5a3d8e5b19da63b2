import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/features/profile/profile';
import {
  BUSINESS_PROFILE_REJECTED_ARTICLE_ID,
  getHelpCenterUrl,
  PROFILE_REJECTED_ARTICLE_ID,
} from '@/ui/help/helpArticles';

export async function approveProfile(
  apiClient: ApiClient,
  { slug }: { readonly slug: string },
): Promise<void> {
  await apiClient.post(apiPath`/v2/admin/profiles/${slug}/approve`, {});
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
  await apiClient.post(apiPath`/v2/admin/profiles/${slug}/reject`, { reason, sendEmail });
}
