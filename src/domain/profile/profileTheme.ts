import type { ThemeType } from '@/ui/theme/themes';

import type { Profile, ProfileDetail } from './profile';
import { isPelgraOrgProfile } from './profileRules';

interface Owned {
  readonly isOwner: boolean;
  readonly profileDetail: ProfileDetail | null | undefined;
}

/** Members of a higher level, the notable ones and an owner who is yet to begin have a dark page. */
export function getProfileTheme({
  profile,
  ...owned
}: Owned & {
  readonly profile: Pick<Profile, 'slug' | 'profileLevel' | 'profileType' | 'notable'>;
}): ThemeType {
  if (profile.profileLevel !== 'basic' || profile.notable || isPelgraOrgProfile(profile)) return 'dark';
  return profile.profileType === 'creative' && shouldShowMissingPhotosProfileLayout(owned) ? 'dark' : 'light';
}

/** Whether an owner's page asks for the first photos in place of an empty portfolio; null until it is known. */
export function shouldShowMissingPhotosProfileLayout({ isOwner, profileDetail }: Owned): boolean | null {
  if (!isOwner) return false;
  if (!profileDetail) return null;
  return (
    !profileDetail.managedReps?.length && !profileDetail.publicWorkCount && !profileDetail.digitals?.length
  );
}
