import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { isRecord } from '@/core/errors';
import { config } from '@/core/settings/config';

import type { WebsiteLink } from '../websiteSettings';

export function fetchWebsiteLinks(apiClient: ApiClient, slug: string): Promise<WebsiteLink[]> {
  return apiClient.getRequiredRecords(apiPath`/v2/websites/by-slug/${slug}`, 'websiteLink');
}

export async function createWebsiteLink(apiClient: ApiClient, websiteId: number, link: WebsiteLink) {
  await apiClient.post(apiPath`/v2/websites/${websiteId}/links`, link);
}

export async function updateWebsiteLink(apiClient: ApiClient, websiteId: number, link: WebsiteLink) {
  await apiClient.post(apiPath`/v2/websites/${websiteId}/links/${link.id}`, link);
}

export async function deleteWebsiteLink(apiClient: ApiClient, websiteId: number, linkId: number) {
  await apiClient.delete(apiPath`/v2/websites/${websiteId}/links/${linkId}`);
}

export async function reorderWebsiteLinks(apiClient: ApiClient, websiteId: number, ids: readonly number[]) {
  await apiClient.post(apiPath`/v2/websites/${websiteId}/reorder-links`, { ids });
}

/** What a page calls itself; its host's name when it has no title. */
export async function extractLinkTitle(url: string): Promise<string> {
  const response = await fetch(`${config.appUrl}/app-api/extract-link-title`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ url }),
  });
  const answer: unknown = await response.json();
  const { status, title } = isRecord(answer) ? answer : {};

  if (typeof title === 'string' && title) return title;
  if (status === 'notFound') throw new Error('Link does not appear to be valid');
  if (status === 'unauthorized' || status === 'badRequest') throw new Error('Invalid request');
  return new URL(url).hostname;
}
