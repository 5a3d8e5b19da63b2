import { useEffect } from 'react';

import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';

/** How many invitations to connect wait for a profile: null until it is known, 0 for nobody's profile. */
export function useConnectionRequestCount({
  profileSlug,
}: {
  readonly profileSlug: string | null;
}): number | null {
  const apiClient = useApiClient();
  const store = useStore();
  const stored = useStoreStateSelector((state) =>
    profileSlug === null ? 0 : getOwn(state.connectionRequsetCountsBySlug, profileSlug),
  );

  useEffect(() => {
    if (profileSlug === null) return;
    const setCount = (count: number) =>
      store.setState(({ connectionRequsetCountsBySlug }) => ({
        connectionRequsetCountsBySlug: { ...connectionRequsetCountsBySlug, [profileSlug]: count },
      }));

    const path = apiPath`/v2/profiles/${profileSlug}/connection-request-count`;
    apiClient.getRequiredRecord<{ readonly count: number }>(path, 'count').then(
      ({ count }) => setCount(count),
      (error: unknown) => {
        console.log('Error fetching connection request count', error);
        setCount(0);
      },
    );
  }, [apiClient, profileSlug, store]);

  return stored ?? null;
}
