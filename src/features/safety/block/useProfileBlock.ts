import { useApiClient } from '@/core/AppContext';
import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { getOwn } from '@/core/store/keyedRecord';
import { updateProfilesBySlugStoreState } from '@/core/store/profileStore';
import { useStore } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';
import { invalidateWorkCollectionStoreState } from '@/domain/works/workCollectionStore';

import { type BlockedProfile, setProfileBlocked } from './blockApi';

/** Gives the request that blocks a profile or takes that back. Where it is the viewer's own block, every view shows it. */
export function useProfileBlock() {
  const apiClient = useApiClient();
  const store = useStore();
  const viewerSlug = getViewerProfile(useSession())?.slug;

  return async (block: BlockedProfile) => {
    await setProfileBlocked(apiClient, block);
    if (block.blockerSlug === viewerSlug) store.setState((state) => addBlockToStoreState(state, block));
  };
}

/** Open feeds come back with or without that member's works. */
function addBlockToStoreState(
  state: StoreState,
  { profileSlug, isBlocked }: BlockedProfile,
): Partial<StoreState> {
  const stored = getOwn(state.profilesBySlug, profileSlug);
  const blockStatus = isBlocked ? 'blockedByViewer' : null;
  return {
    ...(stored && updateProfilesBySlugStoreState(state, [{ ...stored, blockStatus }], 'latest')),
    ...invalidateWorkCollectionStoreState(state),
  };
}
