import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { useLatestRef } from '@/core/useLatestRef';
import type { ProfileSearchEntry } from '@/domain/profile/buildProfileSearchResults';
import type { Profile } from '@/domain/profile/profile';
import {
  fetchAgencyNameSearch,
  type FoundProfiles,
  type ProfileSearchQuery,
} from '@/domain/profile/profileSearchApi';

const MAX_RESULTS = 4;

/** The service's own order, cut to what a menu has room for. */
export function buildAgencySearchResults({
  searchProfiles,
}: Pick<FoundProfiles, 'searchProfiles'>): ProfileSearchEntry[] {
  return searchProfiles.slice(0, MAX_RESULTS).map((profile) => ({ profile, score: 0 }));
}

/** Finds agencies that are not in the list yet. It keeps its identity, or each change of the list searched anew. */
export function useAgencySearch(agencies: readonly Profile[]) {
  const apiClient = useApiClient();
  const agenciesRef = useLatestRef(agencies);
  const [search] = useState(() => async (query: ProfileSearchQuery) => {
    const found = await fetchAgencyNameSearch(apiClient, query);
    return found.filter(({ slug }) => !agenciesRef.current.some((agency) => agency.slug === slug));
  });
  return search;
}
