import { useEffect, useEffectEvent, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { isLoggedIn, type Session } from '@/core/session/session';
import { isAgencyProfile } from '@/domain/profile/profileRules';
import { type AgencyProfile, fetchAgencyProfile } from '@/features/orgs/roster/agencyRosterApi';

import type { Profile } from '../profile';

/** The agency among the viewer's own that is yet to say whether it represents the person. */
export function useUnreviewedAgency(profile: Profile, viewerSession: Session): Profile | null {
  const apiClient = useApiClient();
  const [entry, setEntry] = useState<AgencyProfile | null>(null);
  const reps = (isLoggedIn(viewerSession) && viewerSession.detail.managedReps) || [];
  const agencies = reps.map(({ managedProfile }) => managedProfile).filter(isAgencyProfile);

  const fetchEntry = useEffectEvent(() => fetchFirstEntry(apiClient, agencies, profile.slug));
  const hasAgencies = agencies.length > 0;
  useEffect(() => {
    if (!hasAgencies) return;
    fetchEntry().then(setEntry, (error: unknown) =>
      console.error('Error fetching agency roster entry', error),
    );
  }, [hasAgencies]);

  if (entry?.reviewStatus !== 'unverified') return null;
  return agencies.find(({ id }) => id === entry.agencyId) ?? null;
}

async function fetchFirstEntry(
  apiClient: ApiClient,
  agencies: readonly Profile[],
  creativeSlug: string,
): Promise<AgencyProfile | null> {
  const entries = await Promise.all(
    agencies.map(({ slug: agencySlug }) => fetchAgencyProfile(apiClient, { agencySlug, creativeSlug })),
  );
  return entries.find(Boolean) ?? null;
}
