import { memo } from 'react';
import { View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import type { ProfileWorkType } from '@/domain/works/profileWorkCollection';
import { ProfileCard, type ProfileCardProps } from '@/features/people/cards/ProfileCard';
import { ProfileWorkStrip } from '@/features/photos/rows/ProfileWorkStrip';
import { getProfileRoute } from '@/navigation/routeHelpers';
import type { RouteName } from '@/navigation/routeNames';
import { useRouter } from '@/navigation/router';

type ShownCard = Pick<
  ProfileCardProps,
  | 'profile'
  | 'isOwner'
  | 'nameSuffix'
  | 'specialtyName'
  | 'followed'
  | 'followedBack'
  | 'canFollowBack'
  | 'paddingLeft'
  | 'renderButtons'
  | 'onFollow'
  | 'onUnfollow'
  | 'onInvite'
  | 'onEdit'
  | 'onRemove'
  | 'onSelectProfile'
>;

interface ProfileCardWithWorkProps extends ShownCard {
  /** Part of every follow state; the card has no use for it. */
  readonly collabed?: boolean;
  readonly bookendBorderRadius?: number;
  readonly isModerator?: boolean;
  /** The hot works by default, and an organisation's covers. */
  readonly workType?: ProfileWorkType;
  readonly workCategorySlug?: string | null;
  readonly excludeSensitiveContent?: boolean;
  readonly workHeight?: number;
  readonly workLimit?: number;
  /** Without it, works don't open. */
  readonly workDetailRouteName?: RouteName | null;
}

/** One profile of a list, with a strip of its works. */
export const ProfileCardWithWork = memo(function ProfileCardWithWork(props: ProfileCardWithWorkProps) {
  const { bookendBorderRadius, isModerator, workType, workCategorySlug, ...rest } = props;
  const { excludeSensitiveContent, workHeight, workLimit, workDetailRouteName, ...shown } = rest;
  const { collabed: _collabed, ...card } = shown;
  const { profile, paddingLeft, onSelectProfile } = card;
  const router = useRouter();

  const openProfile = () => {
    if (onSelectProfile) onSelectProfile(profile);
    else router.navigate(getProfileRoute(profile.slug));
  };

  return (
    <View style={{ gap: 5 }}>
      <ProfileCard {...card} />
      <ProfileWorkStrip
        bookendBorderRadius={bookendBorderRadius}
        excludeSensitiveContent={excludeSensitiveContent}
        isModerator={isModerator}
        onSelectProfile={openProfile}
        paddingLeft={paddingLeft}
        profile={profile}
        workCategorySlug={workCategorySlug}
        workDetailRouteName={workDetailRouteName}
        workHeight={workHeight || 150}
        workLimit={workLimit || 15}
        workType={workType ?? getDefaultWorkType(profile, workCategorySlug)}
      />
    </View>
  );
});

function getDefaultWorkType({ profileType }: Profile, categorySlug?: string | null): ProfileWorkType {
  return profileType === 'organization' && !categorySlug ? 'covers' : 'hot';
}
