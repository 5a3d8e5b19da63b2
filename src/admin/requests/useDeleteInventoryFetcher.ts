import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { fetchClearOutInventory, fetchDeleteInventory } from '@/features/account-deletion/deleteRequestApi';

import { type RefreshOptions, withRevalidate } from './withRevalidate';

export interface InventoryParams {
  readonly slug: string;
  /** Otherwise the profile is cleared and locked, which takes other things along. */
  readonly canDelete: boolean;
  readonly deletingSubmissions: boolean;
}

export function useDeleteInventoryFetcher(slug: string, canDelete: boolean, deletingSubmissions: boolean) {
  const fetcher = useFetcher(fetchInventory, { slug, canDelete, deletingSubmissions });
  return { req: fetcher.req, refresh: (options?: RefreshOptions) => withRevalidate(fetcher, options) };
}

async function fetchInventory(
  apiClient: ApiClient,
  { slug, canDelete, deletingSubmissions }: InventoryParams,
) {
  return canDelete
    ? fetchDeleteInventory(apiClient, { slug, deletingSubmissions })
    : fetchClearOutInventory(apiClient, { slug });
}
