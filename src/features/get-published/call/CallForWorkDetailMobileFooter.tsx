import { type ComponentProps, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { InertView } from '@/platform/InertView';
import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';
import { useAppInsets } from '@/platform/safeArea';
import { useTheme } from '@/ui/theme/themes';

import { CallStartButton } from './CallStartButton';

export const FOOTER_HEIGHT = 60;

interface CallForWorkDetailMobileFooterProps extends ComponentProps<typeof CallStartButton> {
  readonly visible: boolean;
}

/** Keeps the way into a call within reach of the thumb once its own button has scrolled away. */
export function CallForWorkDetailMobileFooter({ visible, ...start }: CallForWorkDetailMobileFooterProps) {
  const { colors } = useTheme();
  const { bottom } = useAppInsets();
  const [shown] = useState(() => new Animated.Value(visible ? 1 : 0));
  const height = FOOTER_HEIGHT + (bottom || 10);

  useEffect(() => {
    const slide = Animated.timing(shown, {
      toValue: visible ? 1 : 0,
      duration: isReducedMotion() ? 0 : 300,
      useNativeDriver: USE_NATIVE_DRIVER_IN_USE,
    });
    slide.start();
    return () => slide.stop();
  }, [shown, visible]);

  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Animated.View
      style={[styles.footer, { height, backgroundColor: colors.bg, transform: [{ translateY }] }]}
    >
      <InertView inert={!visible}>
        <CallStartButton {...start} />
      </InertView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  footer: { position: 'absolute', right: 0, bottom: 0, left: 0, paddingTop: 10, paddingHorizontal: 30 },
});
