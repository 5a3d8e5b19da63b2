import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';

import type { WebsiteSettingsRecord } from './websiteSettings';

export function fetchWebsiteSettings(
  apiClient: ApiClient,
  { slug }: { readonly slug: string },
): Promise<WebsiteSettingsRecord | null> {
  return apiClient.getRecord(apiPath`/v2/websites/by-slug/${slug}`, 'websiteSettings');
}
