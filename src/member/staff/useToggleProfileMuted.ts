import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { sendWish } from '@/core/requests/sendWish';
import { getOwn } from '@/core/store/keyedRecord';
import { updateProfilesBySlugStoreState } from '@/core/store/profileStore';
import { type Store, useStore } from '@/core/store/store';
import type { Profile } from '@/domain/profile/profile';
import { updateProfileAdminInfo } from '@/domain/profile/staffProfileApi';
import { impact } from '@/platform/haptics';

import { tellStaffFailure } from './useStaffAction';

/**
 * Gives the action that keeps a profile out of everyone's sight, or lets it back in. Where its details are not loaded, it does
 * what the button said. It never fails: a refusal is told.
 */
export function useToggleProfileMuted(): (profile: Pick<Profile, 'slug'>, wish?: boolean) => Promise<void> {
  const apiClient = useApiClient();
  const store = useStore();
  return ({ slug }, wish) => toggle(apiClient, store, slug, wish);
}

async function toggle(apiClient: ApiClient, store: Store, slug: string, wish?: boolean) {
  impact();
  const detail = getOwn(store.getState().profilesBySlug, slug)?.detail;
  const muted = detail ? !detail.muted : wish;
  if (muted === undefined) {
    console.warn('Missing profile', slug);
    return;
  }
  const show = (isMuted: boolean) =>
    store.setState((state) => {
      const profile = getOwn(state.profilesBySlug, slug);
      if (!profile?.detail) return null;
      const changed = { ...profile, detail: { ...profile.detail, muted: isMuted } };
      return updateProfilesBySlugStoreState(state, [changed], 'latest');
    });
  show(muted);
  await sendWish(`mute-profile/${slug}`, {
    send: () => updateProfileAdminInfo(apiClient, { slug, values: { muted } }),
    onRefused(error) {
      show(!muted);
      tellStaffFailure(error);
    },
  });
}
