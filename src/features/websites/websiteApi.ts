import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';

import type { WebsiteSettingsRecord } from './websiteSettings';
import type { WebsiteTemplateSettings } from './websiteTemplateSettings';

interface Switch {
  readonly slug: string;
  readonly enabled: boolean;
}

export function fetchWebsiteSettings(
  apiClient: ApiClient,
  { slug }: { readonly slug: string },
): Promise<WebsiteSettingsRecord | null> {
  return apiClient.getRecord(apiPath`/v2/websites/by-slug/${slug}`, 'websiteSettings');
}

export async function updateWebsiteEnabled(apiClient: ApiClient, { slug, enabled }: Switch): Promise<void> {
  await apiClient.post(apiPath`/v2/websites/by-slug/${slug}/set-enabled`, { enabled });
}

export async function updateBioLinksEnabled(apiClient: ApiClient, { slug, enabled }: Switch): Promise<void> {
  await apiClient.post(apiPath`/v2/websites/by-slug/${slug}/set-bio-links-enabled`, { enabled });
}

export function updateWebsiteTemplateSettings(
  apiClient: ApiClient,
  change: { readonly slug: string; readonly templateSettings: WebsiteTemplateSettings },
) {
  return apiClient.post(
    apiPath`/v2/websites/by-slug/${change.slug}/template-settings`,
    change.templateSettings,
  );
}
