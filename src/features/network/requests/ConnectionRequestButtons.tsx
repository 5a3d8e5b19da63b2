import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { FollowedState } from '@/domain/profile/followedState';
import { FollowCheckButton } from '@/features/people/FollowCheckButton';
import { FadeIn } from '@/platform/FadeIn';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { FollowedIcon } from '@/ui/icons/FollowedIcon';
import { FollowIcon } from '@/ui/icons/FollowIcon';
import { InboxIcon } from '@/ui/icons/InboxIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ConnectionRequestButtonsProps extends FollowedState {
  /** Who would like to connect. */
  readonly name: string;
  readonly declined: boolean;
  readonly onFollow: () => void;
  readonly onUnfollow: () => void;
  readonly onDecline: () => void;
  readonly onMessage: () => void;
}

const HEIGHT = 32;

/** The answers to an invitation, or the one that was given. */
export function ConnectionRequestButtons(props: ConnectionRequestButtonsProps) {
  const { name, followed, followedBack, canFollowBack, declined, onFollow, onUnfollow, onDecline } = props;
  const { colors, isDesktop } = useTheme();
  const [wasAnswered] = useState(followed || declined);
  const isWaiting = canFollowBack && !followedBack;

  if (!followed && !declined) {
    return (
      <FollowCheckButton
        canFollowBack={canFollowBack}
        followed={followed}
        followedBack={followedBack}
        name={name}
        onDecline={onDecline}
        onFollow={onFollow}
        onUnfollow={onUnfollow}
        style="primary"
      />
    );
  }
  const answer = followed ? (
    <View style={[styles.row, { gap: isDesktop ? 10 : 5 }]}>
      <View style={styles.square}>
        <SimpleButton
          accessibilityLabel={`${t(isWaiting ? 'pending' : 'connected')}: ${name}`}
          bg={colors.invertedBg}
          height={HEIGHT}
          onPress={onUnfollow}
        >
          {isWaiting ? (
            <ClockIcon color={colors.invertedFg} size={16} />
          ) : (
            <FollowedIcon color={colors.invertedFg} size={16} />
          )}
        </SimpleButton>
      </View>
      <View style={styles.rest}>
        <SimpleButton
          accessibilityLabel={`${t('message')}: ${name}`}
          height={HEIGHT}
          onPress={props.onMessage}
          style="outline"
          textSize={14}
        >
          {isDesktop ? t('message') : <InboxIcon color={colors.fg} size={16} />}
        </SimpleButton>
      </View>
    </View>
  ) : (
    <View style={[styles.row, { gap: 10 }]}>
      <View style={styles.square}>
        <SimpleButton
          accessibilityLabel={`${t('accept')}: ${name}`}
          height={HEIGHT}
          onPress={onFollow}
          style="outline"
        >
          <FollowIcon color={colors.mutedText} size={16} />
        </SimpleButton>
      </View>
      <Text center color={colors.mutedText} style={styles.rest}>
        {t('ignored')}
      </Text>
    </View>
  );
  return wasAnswered ? answer : <FadeIn>{answer}</FadeIn>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  square: { width: 44 },
  rest: { flex: 1 },
});
