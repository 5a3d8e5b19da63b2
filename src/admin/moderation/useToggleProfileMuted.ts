import { updateProfileAdminInfo } from '@/admin/profiles/staffProfileApi';
import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { sendWish } from '@/core/requests/sendWish';
import { getOwn } from '@/core/store/keyedRecord';
import { updateProfilesBySlugStoreState } from '@/core/store/profileStore';
import { type Store, useStore } from '@/core/store/store';
import type { Profile } from '@/features/profile/profile';
import { impact } from '@/platform/haptics';

/** Gives the action that keeps a profile out of everyone's sight, or lets it back in. It never fails. */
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
  const changed = { ...stored, detail: { ...stored.detail, muted } };
  store.setState((state) => updateProfilesBySlugStoreState(state, [changed], () => true));
  await sendWish(`mute-profile/${slug}`, {
    send: () => updateProfileAdminInfo(apiClient, { slug, values: { muted } }),
    onRefused: (error) => console.log('Profile mute failed', error),
  });
}
