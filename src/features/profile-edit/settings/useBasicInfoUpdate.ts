import { useApiClient } from '@/core/AppContext';
import { type BasicProfileInfo, updateProfile } from '@/features/profile/profileEditApi';

import type { AccountChanges, SettingsGroupProps } from './accountChanges';

/** Saves some of the basic facts; the service takes them together only. */
export function useBasicInfoUpdate({ session, onRefresh }: SettingsGroupProps) {
  const apiClient = useApiClient();
  const { profile, detail } = session;

  return async (changes: Partial<BasicProfileInfo>, saved: AccountChanges) => {
    const values: BasicProfileInfo = {
      fullName: profile.fullName,
      defaultSpecialtyName: profile.defaultSpecialtyName,
      bio: detail.bio ?? null,
      tagline: detail.tagline ?? null,
      city: null, // leaves the stored one
      gender: profile.gender,
      ctaButtonType: detail.ctaButtonType ?? null,
      ...changes,
    };
    await updateProfile(apiClient, { slug: profile.slug, values });
    onRefresh(saved);
  };
}
