import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { change, readSettled } from '@/core/requests/changes';

import type { WebsiteSettingsRecord } from './websiteSettings';
import { getWebsiteTemplateSettings, type WebsiteTemplateSettings } from './websiteTemplateSettings';

interface Owner {
  readonly slug: string;
}

interface Switch extends Owner {
  readonly enabled: boolean;
}

/** The changes of a website go out one after the other, and every later answer knows of them. */
export const changeWebsite = (slug: string, send: () => Promise<unknown>) => change(`website/${slug}`, send);

export const fetchWebsiteSettings = (apiClient: ApiClient, { slug }: Owner) =>
  readSettled(`website/${slug}`, () => getSettings(apiClient, slug));

/** Tells "none" from "not loaded yet". */
export interface FoundWebsite {
  readonly settings: WebsiteSettingsRecord | null;
}

export async function findWebsite(apiClient: ApiClient, owner: Owner): Promise<FoundWebsite> {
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

interface Look extends Owner {
  readonly templateSettings: WebsiteTemplateSettings;
}

export async function updateWebsiteTemplateSettings(apiClient: ApiClient, { slug, templateSettings }: Look) {
  await changeWebsite(slug, () => postLook(apiClient, { slug, templateSettings }));
}

type Branding = Pick<WebsiteTemplateSettings, 'showPelgraBranding' | 'bookingLabel'>;

/** The service takes it together with the rest of the look only, which may have changed since it was loaded. */
export async function updateWebsiteBranding(
  apiClient: ApiClient,
  { slug, branding }: Owner & { readonly branding: Branding },
) {
  await changeWebsite(slug, async () => {
    const latest = getWebsiteTemplateSettings(await getSettings(apiClient, slug));
    await postLook(apiClient, { slug, templateSettings: { ...latest, ...branding } });
  });
}

const getSettings = (apiClient: ApiClient, slug: string) =>
  apiClient.getRecord<WebsiteSettingsRecord>(apiPath`/v2/websites/by-slug/${slug}`, 'websiteSettings');

const postLook = (apiClient: ApiClient, { slug, templateSettings }: Look) =>
  apiClient.post(apiPath`/v2/websites/by-slug/${slug}/template-settings`, templateSettings);
