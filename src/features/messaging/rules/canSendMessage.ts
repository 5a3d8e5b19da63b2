import { ApprovedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';

/** Until a member is approved, they write to organisations, and to people of their network. */
export function canSendMessage(
  from: Pick<Profile, 'securityLevel'>,
  to: Pick<Profile, 'profileType'>,
  inNetwork: boolean,
): boolean {
  return inNetwork || from.securityLevel >= ApprovedLevel || to.profileType === 'organization';
}
