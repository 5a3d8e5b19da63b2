import type { ApiClient } from '@/core/api/ApiClient';
import { readSettled } from '@/core/requests/changes';
import { useFetcher } from '@/core/requests/useFetcher';
import { getCallThing } from '@/domain/calls/callApi';

import { fetchMostRecentPublishedCategory, fetchOrgCategory } from '../../publisherCallApi';

interface OrgCategoryOptions {
  /** Options that the call no longer offers come too. */
  readonly includeDeletedOpts?: boolean;
}

/** One call with all that its organisation may change, and the last one that it published. */
export function useOrgCategoryFetcher(
  categoryId: number,
  orgId: number,
  { includeDeletedOpts = false }: OrgCategoryOptions = {},
) {
  const { req, refresh } = useFetcher(fetchCalls, { categoryId, orgId, includeDeletedOpts });
  return { categoryData: req.data, req, error: req.error, loading: req.loading, refresh };
}

async function fetchCalls(
  apiClient: ApiClient,
  { orgId, ...call }: OrgCategoryOptions & { readonly categoryId: number; readonly orgId: number },
) {
  const category = await readSettled(getCallThing(call.categoryId), () => fetchOrgCategory(apiClient, call));
  const mostRecentPublishedCategory = await fetchMostRecentPublishedCategory(apiClient, { orgId });
  return { category, mostRecentPublishedCategory };
}
