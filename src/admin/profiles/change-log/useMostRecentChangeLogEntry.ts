import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { getProfileThing } from '@/core/session/profileThing';
import type { ProfileSlug } from '@/domain/profile/profile';

import { fetchProfileChangeLog } from './profileChangeLog';

/** The last change of a profile; none while it loads, and where there never was one. */
export function useMostRecentChangeLogEntry({ slug }: ProfileSlug) {
  return useFetcher(fetchNewest, { slug }, { about: getProfileThing(slug) });
}

async function fetchNewest(apiClient: ApiClient, { slug }: ProfileSlug) {
  const [entry] = await fetchProfileChangeLog(apiClient, { slug, offset: 0, limit: 1 });
  return entry ?? null;
}
