import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';
import { IconLabel } from '@/ui/controls/IconLabel';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { FollowIcon } from '@/ui/icons/FollowIcon';
import { useTheme } from '@/ui/theme/themes';

import { type Contact, ContactButton } from './ContactButton';

interface StrangerButtonsProps extends Contact {
  readonly canFollowBack: boolean;
  readonly followedBack: boolean;
  readonly onFollow: () => void;
}

/** For who does not follow yet. */
export function StrangerButtons(props: StrangerButtonsProps) {
  const { canFollowBack, followedBack, onFollow, ...contact } = props;
  const { colors } = useTheme();
  const [scale] = useState(() => new Animated.Value(1));
  const scaleTo = (toValue: number) => {
    const duration = isReducedMotion() ? 0 : 100;
    Animated.timing(scale, { toValue, duration, useNativeDriver: USE_NATIVE_DRIVER_IN_USE }).start();
  };

  return (
    <View style={styles.row}>
      <Animated.View style={[styles.main, { transform: [{ scale }] }]}>
        <SimpleButton
          onPress={onFollow}
          onPressIn={() => scaleTo(0.95)}
          onPressOut={() => scaleTo(1)}
          style="primary"
        >
          <IconLabel color={colors.defaultButtonFg} icon={FollowIcon}>
            {t(canFollowBack ? (followedBack ? 'accept' : 'connect') : 'follow')}
          </IconLabel>
        </SimpleButton>
      </Animated.View>
      <ContactButton {...contact} style="outline" />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  main: { flex: 1 },
});
