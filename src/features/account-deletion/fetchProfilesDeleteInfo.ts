import type { ApiClient } from '@/core/api/ApiClient';

import { fetchDeleteInfo, fetchDeleteInventory } from './deleteRequestApi';
import type { ProfileLoss } from './deleteRules';

/** What goes with each of these profiles, in their order. */
export function fetchProfilesDeleteInfo(
  apiClient: ApiClient,
  { slugs }: { readonly slugs: readonly string[] },
): Promise<ProfileLoss[]> {
  return Promise.all(
    slugs.map(async (slug) => {
      const [info, inventory] = await Promise.all([
        fetchDeleteInfo(apiClient, { slug }),
        fetchDeleteInventory(apiClient, { slug, deletingSubmissions: true }),
      ]);
      return { info, inventory };
    }),
  );
}
