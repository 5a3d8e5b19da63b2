import type { Session } from '@/core/session/session';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';

/** What the forms for an organisation's name and kind give. */
export interface IdentityChange {
  /** As it would be afterwards. */
  readonly profile: Profile;
  readonly changeReason: string | null;
}

/** What an organisation is, only our team changes. */
export const doesChangeRequireAdminApproval = (
  { profileType }: Pick<Profile, 'profileType'>,
  viewer: Session,
): boolean => profileType === 'organization' && !isStaffAdmin(viewer);
