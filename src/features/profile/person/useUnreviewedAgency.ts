import { useEffect, useEffectEvent, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { apiPath } from '@/core/apiPath';
import { isLoggedIn, type Session } from '@/core/session';
import { isAgencyProfile } from '@/domain/profileRules';
import type { AgencyProfile } from '@/features/orgs/roster/agencyRosterApi';

import type { Profile } from '../profile';

/** The agency among the viewer's own that is yet to say whether it represents the person. */
export function useUnreviewedAgency(profile: Profile, viewerSession: Session): Profile | null {
  const apiClient = useApiClient();
  const [entry, setEntry] = useState<AgencyProfile | null>(null);
  const reps = (isLoggedIn(viewerSession) && viewerSession.detail.managedReps) || [];
  const agencies = reps.map(({ managedProfile }) => managedProfile).filter(isAgencyProfile);

  const load = useEffectEvent(async () => {
    try {
      const entries = await Promise.all(
        agencies.map(({ slug }) =>
          apiClient.getRecord<AgencyProfile>(
            apiPath`/v2/agency/${slug}/profiles/${profile.slug}`,
            'agencyProfile',
          ),
        ),
      );
      setEntry(entries.find(Boolean) ?? null);
    } catch (error) {
      console.error('Error fetching agency roster entry', error);
    }
  });
  const hasAgencies = agencies.length > 0;
  useEffect(() => {
    if (hasAgencies) void load();
  }, [hasAgencies]);

  if (entry?.reviewStatus !== 'unverified') return null;
  return agencies.find(({ id }) => id === entry.agencyId) ?? null;
}
