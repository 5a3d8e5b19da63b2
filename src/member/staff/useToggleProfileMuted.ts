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

/** Gives the action that keeps a profile out of everyone's sight, or lets it back in. It never fails: a refusal is told. */
export function useToggleProfileMuted(): (profile: Pick<Profile, 'slug'>) => Promise<void> {
  const apiClient = useApiClient();
  const store = useStore();
  return ({ slug }) => toggle(apiClient, store, slug);
}

async function toggle(apiClient: ApiClient, store: Store, slug: string) {
  impact();
  const stored = getOwn(store.getState().profilesBySlug, slug);
  if (!stored?.detail) {
    console.warn('Missing profile', slug);
    return;
  }
  const muted = !stored.detail.muted;
  const show = (isMuted: boolean) =>
    store.setState((state) => {
      const profile = getOwn(state.profilesBySlug, slug) ?? stored;
      const changed = { ...profile, detail: { ...profile.detail, muted: isMuted } };
      return updateProfilesBySlugStoreState(state, [changed], () => true);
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
