import { useEffect, useEffectEvent, useRef } from 'react';

import { useProfilesFollowed } from '@/features/network/useProfilesFollowed';

import type { Profile } from '../profile';

/** Whether the viewer follows the profile. What they may see changes with it, so the profile is loaded again. */
export function useFollowedRefresh(profile: Profile, onRefresh: () => unknown): boolean | null {
  const { followedSet } = useProfilesFollowed(profile);
  const followed = followedSet[profile.id] ?? null;
  const lastRef = useRef(followed);
  const refresh = useEffectEvent(onRefresh);

  useEffect(() => {
    if (lastRef.current === followed) return;
    lastRef.current = followed;
    refresh();
  }, [followed]);
  return followed;
}
