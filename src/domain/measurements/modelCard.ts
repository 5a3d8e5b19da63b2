import { UnclaimedLevel } from '@/core/vocabulary/enums';
import type { Profile, ProfileModelDigital } from '@/domain/profile/profile';

/** Whether a profile is shown as a model's, with a model card. */
export function shouldShowProfileModelCard(
  profile: Pick<Profile, 'defaultSpecialtyName' | 'securityLevel'>,
  digitals: readonly ProfileModelDigital[] | null | undefined,
): boolean {
  return (
    Boolean(digitals?.length) ||
    (profile.defaultSpecialtyName === 'Model' && profile.securityLevel !== UnclaimedLevel)
  );
}
