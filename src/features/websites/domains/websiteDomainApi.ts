import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRecords } from '@/core/api/apiRecords';
import { changeWebsite } from '@/domain/websites/websiteApi';

export interface DomainSearchResult {
  readonly domain: string;
  /** "available", or taken for one reason or another. */
  readonly status: string;
}

export async function fetchDomainSearch(
  apiClient: ApiClient,
  { search }: { readonly search: string },
): Promise<DomainSearchResult[]> {
  const answer = await apiClient.post('/v2/custom-domains/search', { search });
  return extractRecords(answer, 'domainSearchResult') ?? [];
}

/** Null takes the domain away from the website. */
export async function updateWebsiteDomainName(
  apiClient: ApiClient,
  { slug, domainName }: { readonly slug: string; readonly domainName: string | null },
) {
  const path = apiPath`/v2/websites/by-slug/${slug}/set-domain-name`;
  await changeWebsite(slug, () => apiClient.post(path, { domainName }));
}
