import type { Profile } from '@/domain/profile/profile';
import { SubjectContext } from '@/ui/controls/subject';

import { ProfileWorkFeedHorizontal, type ProfileWorkFeedHorizontalProps } from './ProfileWorkFeedHorizontal';

interface ProfileWorkStripProps extends Omit<
  ProfileWorkFeedHorizontalProps,
  'profileSlug' | 'profileSpecialtyName' | 'profileSecurityLevel' | 'profileBlockStatus'
> {
  readonly profile: Profile;
}

/** The works of somebody in a list of people: whoever hears the list is told whose each control is. */
export function ProfileWorkStrip({ profile, ...props }: ProfileWorkStripProps) {
  return (
    <SubjectContext value={profile.fullName}>
      <ProfileWorkFeedHorizontal
        {...props}
        profileBlockStatus={profile.blockStatus}
        profileSecurityLevel={profile.securityLevel}
        profileSlug={profile.slug}
        profileSpecialtyName={profile.defaultSpecialtyName}
      />
    </SubjectContext>
  );
}
