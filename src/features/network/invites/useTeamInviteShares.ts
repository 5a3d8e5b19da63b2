import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';

import type { Invite } from '../invite';
import { fetchInvite } from '../inviteApi';

/** The invite of a team with its latest shares. */
export function useTeamInviteShares(teamInvite: Invite): readonly [Invite, () => void] {
  const apiClient = useApiClient();
  const [refreshed, setRefreshed] = useState<Invite | null>(null);

  const refresh = () => {
    fetchInvite(apiClient, { inviteToken: teamInvite.token }).then(setRefreshed, () =>
      // The error may name the address, and whoever has the token can take over a profile.
      console.log('Error refreshing invite'),
    );
  };
  return [refreshed?.token === teamInvite.token ? refreshed : teamInvite, refresh];
}
