import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { getOwn } from '@/core/store/keyedRecord';
import { useRefocused } from '@/navigation/focus';

/** How many invitations to connect wait for a profile: null until it is known, 0 for nobody's profile. */
export function useConnectionRequestCount({
  profileSlug,
}: {
  readonly profileSlug: string | null;
}): number | null {
  const { data, refresh } = useStoredFetcher({
    subject: profileSlug,
    read: ({ connectionRequsetCountsBySlug }, slug) => getOwn(connectionRequsetCountsBySlug, slug),
    async load(apiClient, slug) {
      const count = await fetchCount(apiClient, slug);
      return ({ connectionRequsetCountsBySlug }) => ({
        connectionRequsetCountsBySlug: { ...connectionRequsetCountsBySlug, [slug]: count },
      });
    },
  });
  // Invitations are answered in several places.
  useRefocused(() => void refresh());
  return profileSlug === null ? 0 : data;
}

async function fetchCount(apiClient: ApiClient, slug: string): Promise<number> {
  const path = apiPath`/v2/profiles/${slug}/connection-request-count`;
  try {
    return (await apiClient.getRequiredRecord<{ readonly count: number }>(path, 'count')).count;
  } catch (error) {
    console.log('Error fetching connection request count', error);
    throw error; // what was known before still holds
  }
}
