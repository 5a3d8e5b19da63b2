import type { Profile } from '@/domain/profile/profile';
import { SubjectContext } from '@/ui/controls/subject';

import { ProfileWorkFeedHorizontal, type ProfileWorkFeedHorizontalProps } from './ProfileWorkFeedHorizontal';

export interface ProfileWorkStripProps extends Partial<ProfileWorkFeedHorizontalProps> {
  readonly profile: Profile;
}

/** The works of somebody in a list of people: whoever hears the list is told whose each control is. */
export function ProfileWorkStrip({
  profile,
  workHeight,
  workLimit,
  workType,
  ...props
}: ProfileWorkStripProps) {
  const ownType = profile.profileType === 'organization' && !props.workCategorySlug ? 'covers' : 'hot';
  return (
    <SubjectContext value={profile.fullName}>
      <ProfileWorkFeedHorizontal
        {...props}
        profileBlockStatus={profile.blockStatus}
        profileSecurityLevel={profile.securityLevel}
        profileSlug={profile.slug}
        profileSpecialtyName={profile.defaultSpecialtyName}
        workHeight={workHeight ?? 150}
        workLimit={workLimit ?? 15}
        workType={workType ?? ownType}
      />
    </SubjectContext>
  );
}
