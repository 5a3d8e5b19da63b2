import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { UnclaimedLevel } from '@/core/vocabulary/enums';
import type { FollowedState } from '@/domain/profile/followedState';
import type { Profile } from '@/domain/profile/profile';
import type { ProfileWorkType } from '@/domain/works/profileWorkCollection';
import { FollowAndMessageButtons } from '@/features/people/cards/FollowAndMessageButtons';
import { ProfileCardInfo } from '@/features/people/cards/ProfileCardInfo';
import { ProfileWorkStrip } from '@/features/photos/rows/ProfileWorkStrip';
import { getConversationRoute, getProfileRoute } from '@/navigation/routeHelpers';
import type { RouteName } from '@/navigation/routeNames';
import { useRouter } from '@/navigation/router';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { useTheme } from '@/ui/theme/themes';
import { useIsCramped, useIsNarrow } from '@/ui/theme/useTextScale';

/** What a card's own buttons are given. */
interface ProfileCardButtonsInfo extends Partial<FollowedState> {
  readonly profile: Profile;
  readonly padding: number;
  readonly onFollow?: () => void;
  readonly onUnfollow?: () => void;
}

export interface ProfileCardOptions {
  readonly workType?: ProfileWorkType;
  readonly workCategorySlug?: string | null;
  readonly excludeSensitiveContent?: boolean;
  readonly hideAgency?: boolean;
  /** Stands under the card's top row. */
  readonly renderContextContent?: (profile: Profile, padding: number) => ReactNode;
  /** In place of the follow and message buttons. */
  readonly renderButtons?: (info: ProfileCardButtonsInfo) => ReactNode;
}

interface ProfileCardWithWork2Props extends ProfileCardOptions, Partial<FollowedState> {
  readonly profile: Profile;
  readonly nameSuffix?: ReactNode;
  readonly specialtyName?: string | null;
  readonly workLimit?: number;
  readonly workHeight?: number;
  readonly workDetailRouteName?: RouteName;
  readonly isOwner?: boolean;
  readonly isModerator?: boolean;
  readonly onFollow?: (id: number) => void;
  readonly onUnfollow?: (id: number) => void;
}

/** Who somebody is, over a strip of their works. */
export const ProfileCardWithWork2 = memo(function ProfileCardWithWork2(props: ProfileCardWithWork2Props) {
  const { profile } = props;
  const { colors, isMobile } = useTheme();
  const router = useRouter();
  const padding = isMobile ? 10 : 15;
  const isNarrow = useIsNarrow();
  const isCramped = useIsCramped() || (isNarrow && Boolean(props.renderButtons)); // those are wide

  return (
    <>
      <View style={isCramped ? [styles.lines, { paddingBottom: padding }] : styles.top}>
        <ProfileLink slug={profile.slug} style={[isCramped ? styles.line : styles.info, { padding }]}>
          <ProfileCardInfo
            hideAgency={props.hideAgency}
            infoSize={13}
            nameSize={15}
            nameSuffix={props.nameSuffix}
            profile={profile}
            specialtyName={props.specialtyName}
          />
        </ProfileLink>
        <CardButtons {...props} padding={padding} />
      </View>
      {props.renderContextContent?.(profile, padding)}
      <View style={{ backgroundColor: colors.bg }}>
        <ProfileWorkStrip
          {...props}
          bookendBorderRadius={0}
          onSelectProfile={() => router.navigate(getProfileRoute(profile.slug))}
          paddingLeft={0}
          showLove={false}
        />
      </View>
    </>
  );
});

function CardButtons(props: ProfileCardWithWork2Props & { readonly padding: number }) {
  const { profile, padding, isOwner, onFollow, onUnfollow, renderButtons } = props;
  const { followed, followedBack = false, canFollowBack = false, collabed = false } = props;
  const router = useRouter();
  const follow = onFollow && (() => onFollow(profile.id));
  const unfollow = onUnfollow && (() => onUnfollow(profile.id));
  const followedState = { followed, followedBack, canFollowBack, collabed };

  if (renderButtons) {
    return renderButtons({ profile, padding, ...followedState, onFollow: follow, onUnfollow: unfollow });
  }
  if (followed === undefined || !follow || !unfollow || isOwner || profile.blockStatus) return null;

  const message = () =>
    router.navigate(getConversationRoute({ otherSlug: profile.slug, message: true, body: null }));
  return (
    <FollowAndMessageButtons
      {...followedState}
      followed={followed}
      name={profile.fullName}
      onFollow={follow}
      onMessage={profile.securityLevel === UnclaimedLevel ? null : message}
      onUnfollow={unfollow}
      padding={padding}
    />
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center' },
  lines: { alignItems: 'flex-end' },
  line: { alignSelf: 'stretch' },
  info: { flex: 1 },
});
