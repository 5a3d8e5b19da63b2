import { useEffect, useEffectEvent, useRef } from 'react';

import { getOwn } from '@/core/store/keyedRecord';
import { useStoreStateSelector } from '@/core/store/store';
import type { Profile } from '@/domain/profile/profile';
import { useProfilesFollowed } from '@/features/network/useProfilesFollowed';

/**
 * Loads a profile again when the viewer follows it or no longer does: what they may see changes with it, and so do the
 * counts. The service has to know first.
 */
export function useFollowedRefresh(profile: Profile, onRefresh: () => unknown): void {
  const { followedSet } = useProfilesFollowed(profile);
  const followed = followedSet[profile.id] ?? null;
  const isSent = useStoreStateSelector(
    (state) =>
      getOwn(state.profilesFollowedSet, profile.id) === getOwn(state.profilesFollowedSentSet, profile.id),
  );
  /** What the loaded profile knows of. */
  const lastRef = useRef(isSent ? followed : undefined);
  const refresh = useEffectEvent(onRefresh);

  useEffect(() => {
    if (!isSent || lastRef.current === followed) return;
    lastRef.current = followed;
    refresh();
  }, [isSent, followed]);
}
