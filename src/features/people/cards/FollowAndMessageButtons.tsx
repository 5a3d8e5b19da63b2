import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { type FollowedState, getFollowStatus } from '@/domain/profile/followedState';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { InboxIcon } from '@/ui/icons/InboxIcon';
import { darkColors } from '@/ui/theme/palette';
import { SlideIn } from '@/ui/theme/SlideIn';
import { useTheme } from '@/ui/theme/themes';
import { useTextScale } from '@/ui/theme/useTextScale';

import { FollowCheckButton } from '../FollowCheckButton';
import { FollowedIconButton } from '../FollowedIconButton';

interface FollowAndMessageButtonsProps extends FollowedState {
  /** Who it is about. */
  readonly name: string;
  /** Around the card's content; the buttons keep it on their right. */
  readonly padding: number;
  readonly onFollow: () => void;
  readonly onUnfollow: () => void;
  /** Nobody reads the messages of an unclaimed profile. */
  readonly onMessage?: (() => void) | null;
}

/** Two round buttons with room for fingers between and before them. */
const ICONS_WIDTH = 82;

/** Follows somebody; who is followed can be written to. */
export function FollowAndMessageButtons(props: FollowAndMessageButtonsProps) {
  const { followed, followedBack, canFollowBack, name, padding, onFollow, onUnfollow, onMessage } = props;
  const { isDesktop } = useTheme();
  const wordWidth = (isDesktop ? 140 : 92) * useTextScale();
  const hasIcons = followed && onMessage && !isDesktop;
  const [wasFollowed] = useState(followed);

  return (
    <View
      style={[styles.block, { width: (hasIcons ? ICONS_WIDTH : wordWidth) + padding, paddingRight: padding }]}
    >
      {followed && onMessage ? (
        <SlideIn active={!wasFollowed} amount={0} duration={300} style={styles.fadeIn}>
          <View style={[styles.row, { gap: isDesktop ? 4 : 12 }]}>
            <View style={isDesktop ? styles.wide : styles.square}>
              <SimpleButton
                accessibilityLabel={`${t('message')}: ${name}`}
                height={32}
                onPress={onMessage}
                sideSlop={6}
                style="primary"
                textSize={13}
              >
                {isDesktop ? (
                  t('message')
                ) : (
                  <View>
                    <InboxIcon color={darkColors.fg} size={18} />
                  </View>
                )}
              </SimpleButton>
            </View>
            <View style={styles.square}>
              <FollowedIconButton status={getFollowStatus(props)} name={name} onUnfollow={onUnfollow} />
            </View>
          </View>
        </SlideIn>
      ) : (
        <FollowCheckButton
          canFollowBack={canFollowBack}
          followed={followed}
          followedBack={followedBack}
          name={name}
          onFollow={onFollow}
          onUnfollow={onUnfollow}
          style="outline"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { justifyContent: 'center' },
  fadeIn: { width: '100%' },
  row: { flexDirection: 'row', justifyContent: 'flex-end' },
  wide: { flex: 1 },
  square: { width: 32 },
});
