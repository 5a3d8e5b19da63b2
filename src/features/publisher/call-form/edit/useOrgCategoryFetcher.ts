import type { ApiClient } from '@/core/api/ApiClient';
import { readSettled } from '@/core/requests/changes';
import { useFetcher } from '@/core/requests/useFetcher';
import { getCallThing } from '@/domain/calls/callApi';

import { fetchOrgCategory } from '../../publisherCallApi';

interface OrgCategoryOptions {
  /** Options that the call no longer offers come too. */
  readonly includeDeletedOpts?: boolean;
}

/** One call with all that its organisation may change. */
export function useOrgCategoryFetcher(
  categoryId: number,
  { includeDeletedOpts = false }: OrgCategoryOptions = {},
) {
  const { req, refresh } = useFetcher(fetchCall, { categoryId, includeDeletedOpts });
  return { categoryData: req.data, req, error: req.error, loading: req.loading, refresh };
}

async function fetchCall(apiClient: ApiClient, call: OrgCategoryOptions & { readonly categoryId: number }) {
  return {
    category: await readSettled(getCallThing(call.categoryId), () => fetchOrgCategory(apiClient, call)),
  };
}
