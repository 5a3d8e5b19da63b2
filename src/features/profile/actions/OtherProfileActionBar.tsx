import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import type { FollowedState } from '@/domain/profile/followedState';
import type { Profile } from '@/domain/profile/profile';
import { getProfileContentShareInfo } from '@/domain/profile/profileSharing';
import { showDisconnectConfirmDialog } from '@/features/network/showDisconnectConfirmDialog';
import { ContentShareModal } from '@/features/sharing/ContentShareModal';
import { useLimitedMemberInfoModal } from '@/member/limited/useLimitedMemberInfoModal';
import { InertView } from '@/platform/InertView';
import { useTheme } from '@/ui/theme/themes';

import { FollowerButtons } from './FollowerButtons';
import { SecondaryButton, type SecondaryButtonProps } from './SecondaryButton';
import { StrangerButtons } from './StrangerButtons';
import { useFollowMotion } from './useFollowMotion';

interface OtherProfileActionBarProps extends FollowedState, SecondaryButtonProps {
  readonly profile: Profile;
  readonly showingSuggested: boolean;
  /** In place of "Message"; a blank while nobody knows what it will be. */
  readonly customButtonLabel?: string;
  readonly onToggleSuggested: () => void;
  readonly onFollow: (id: number) => void;
  readonly onUnfollow: (id: number) => void;
  readonly onMessage: () => void;
}

/** What a viewer does about somebody else: follow first, then write. */
export function OtherProfileActionBar(props: OtherProfileActionBarProps) {
  const { profile, followed, followedBack, canFollowBack, collabed, onFollow, onUnfollow, onMessage } = props;
  const { colors } = useTheme();
  const motion = useFollowMotion(followed);
  const [limitedMemberInfoModal, check] = useLimitedMemberInfoModal();
  const [isSharing, setIsSharing] = useState(false);

  const follow = () =>
    check({
      source: profile.profileType === 'organization' ? 'orgFollow' : 'follow',
      onSuccess: () => {
        if (!motion.isMoving()) motion.follow(() => onFollow(profile.id));
      },
      opts: { redirectIfLoggedOut: true },
    });
  const unfollow = async () => {
    if (motion.isMoving()) return;
    const isSure = await showDisconnectConfirmDialog({ canFollowBack, followedBack, collabed, colors });
    if (isSure && !motion.isMoving()) motion.unfollow(() => onUnfollow(profile.id));
  };

  const contact = {
    // Nobody reads messages there yet.
    isUnclaimed: profile.securityLevel === UnclaimedLevel,
    messageLabel: props.customButtonLabel ?? t('message'),
    onMessage,
    onShare: () => setIsSharing(true),
  };
  const scale = motion.follower.interpolate({ inputRange: [0, 1], outputRange: [0.9, 1] });

  return (
    <>
      <View>
        <InertView inert={followed}>
          <Animated.View style={{ opacity: motion.stranger }}>
            <StrangerButtons
              {...contact}
              canFollowBack={canFollowBack}
              followedBack={followedBack}
              onFollow={follow}
            />
          </Animated.View>
        </InertView>
        <InertView inert={!followed} style={styles.over}>
          <Animated.View style={{ opacity: motion.follower, transform: [{ scale }] }}>
            <FollowerButtons
              {...contact}
              canFollowBack={canFollowBack}
              isPending={canFollowBack && !followedBack}
              onToggleSuggested={props.onToggleSuggested}
              onUnfollow={() => void unfollow()}
              showingSuggested={props.showingSuggested}
            />
          </Animated.View>
        </InertView>
      </View>
      <SecondaryButton
        onPressSecondaryButton={props.onPressSecondaryButton}
        secondaryButtonLabel={props.secondaryButtonLabel}
        secondaryButtonStyle={props.secondaryButtonStyle}
      />
      {isSharing ? (
        <ContentShareModal {...getProfileContentShareInfo(profile)} onClose={() => setIsSharing(false)} />
      ) : null}
      {limitedMemberInfoModal}
    </>
  );
}

const styles = StyleSheet.create({ over: { position: 'absolute', top: 0, right: 0, left: 0 } });
