import { useLoggedInSession } from '@/core/session/SessionProvider';
import type { SettingsGroupProps } from '@/features/profile-edit/settings/accountChanges';
import { useBasicInfoUpdate } from '@/features/profile-edit/settings/useBasicInfoUpdate';
import type { Profile } from '@/features/profile/profile';

import { doesChangeRequireAdminApproval, type IdentityChange } from './identityChange';
import type { OrgChangeRequestType } from './orgChangeRequest';
import { useSendOrgChangeRequestEmail } from './useSendOrgChangeRequestEmail';

type IdentityField = 'fullName' | 'defaultSpecialtyName' | 'organizationAccountType';

/** Saves what an organisation is, or asks our review team for it. */
export function useIdentityUpdate(group: SettingsGroupProps) {
  const { session } = group;
  const viewerSession = useLoggedInSession();
  const updateBasicInfo = useBasicInfoUpdate(group);
  const requestChange = useSendOrgChangeRequestEmail(session, viewerSession);
  const isReviewed = doesChangeRequireAdminApproval(session.profile, viewerSession);

  return async (field: IdentityField, type: OrgChangeRequestType, edited: IdentityChange) => {
    if (!isReviewed) {
      const changes = { [field]: edited.profile[field] } as Partial<Pick<Profile, IdentityField>>;
      return updateBasicInfo(changes, { profile: changes });
    }
    const getText = (profile: Profile) => profile[field] ?? 'No account type specified';
    return requestChange(
      {
        oldValue: getText(session.profile),
        newValue: getText(edited.profile),
        reason: edited.changeReason ?? 'No reason provided.',
      },
      type,
    );
  };
}
