import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { change, readSettled } from '@/core/requests/changes';
import { changeStored } from '@/core/requests/changeStored';
import type { ProfileSlug } from '@/domain/profile/profile';
import type { WebsiteSettingsRecord } from '@/features/websites/websiteSettings';

import {
  getValidWebsiteTemplateColor,
  getWebsiteTemplateSettings,
  type WebsiteTemplateSettings,
} from './websiteTemplateSettings';

interface Switch extends ProfileSlug {
  readonly enabled: boolean;
}

/** Names a website for its changes. */
export const getWebsiteThing = (slug: string) => `website/${slug}`;

/** The changes of a website go out one after the other, and every later answer knows of them. */
export const changeWebsite = (slug: string, send: () => Promise<unknown>) =>
  change(getWebsiteThing(slug), send);

export const fetchWebsiteSettings = (apiClient: ApiClient, { slug }: ProfileSlug) =>
  readSettled(getWebsiteThing(slug), () => getSettings(apiClient, slug));

/** Tells "none" from "not loaded yet". */
export interface FoundWebsite {
  readonly settings: WebsiteSettingsRecord | null;
}

export async function findWebsite(apiClient: ApiClient, owner: ProfileSlug): Promise<FoundWebsite> {
  return { settings: await fetchWebsiteSettings(apiClient, owner) };
}

export async function updateWebsiteEnabled(apiClient: ApiClient, { slug, enabled }: Switch): Promise<void> {
  const path = apiPath`/v2/websites/by-slug/${slug}/set-enabled`;
  await changeWebsite(slug, () => apiClient.post(path, { enabled }));
}

export async function updateBioLinksEnabled(apiClient: ApiClient, { slug, enabled }: Switch): Promise<void> {
  const path = apiPath`/v2/websites/by-slug/${slug}/set-bio-links-enabled`;
  await changeWebsite(slug, () => apiClient.post(path, { enabled }));
}

interface Look extends ProfileSlug {
  readonly changes: Partial<WebsiteTemplateSettings>;
}

/** The service takes all of a look only, which may have changed since it was loaded. */
export async function updateWebsiteTemplateSettings(apiClient: ApiClient, { slug, changes }: Look) {
  await changeStored(
    getWebsiteThing(slug),
    () => getSettings(apiClient, slug),
    (stored) => {
      const look = { ...getWebsiteTemplateSettings(stored), ...changes };
      // One may have chosen the template, and another the colour.
      const color1 = getValidWebsiteTemplateColor(look.template, look.color1);
      return postLook(apiClient, slug, { ...look, color1 });
    },
  );
}

const getSettings = (apiClient: ApiClient, slug: string) =>
  apiClient.getRecord<WebsiteSettingsRecord>(apiPath`/v2/websites/by-slug/${slug}`, 'websiteSettings');

const postLook = (apiClient: ApiClient, slug: string, templateSettings: WebsiteTemplateSettings) =>
  apiClient.post(apiPath`/v2/websites/by-slug/${slug}/template-settings`, templateSettings);
