import type { ApiClient } from '@/core/api/ApiClient';
import { InvariantError } from '@/core/errors';
import type { ProfileSlug } from '@/domain/profile/profile';
import {
  fetchWebsiteSettings,
  updateBioLinksEnabled,
  updateWebsiteEnabled,
} from '@/domain/websites/websiteApi';

import type { WebsiteSettingsRecord } from '../websiteSettings';

/** Who has no website yet gets one, with both pages online. */
export async function fetchOrCreateWebsiteSettings(
  apiClient: ApiClient,
  { slug }: ProfileSlug,
): Promise<WebsiteSettingsRecord> {
  const known = await fetchWebsiteSettings(apiClient, { slug });
  if (known) return known;

  await updateWebsiteEnabled(apiClient, { slug, enabled: true });
  await updateBioLinksEnabled(apiClient, { slug, enabled: true });
  const created = await fetchWebsiteSettings(apiClient, { slug });
  if (!created) throw new InvariantError('Missing website settings');
  return created;
}
