import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { FadeInProps } from './FadeIn.types';
import { FADE_IN_DURATION } from './fadeInDuration';
import { isReducedMotion } from './motion';

/** The browser animates by itself. */
export function FadeIn({ style, children }: FadeInProps) {
  return <View style={[style, !isReducedMotion() && styles.fade]}>{children}</View>;
}

const fade = {
  animationDuration: `${FADE_IN_DURATION}ms`,
  animationKeyframes: { from: { opacity: 0 }, to: { opacity: 1 } },
} as ViewStyle;
const styles = StyleSheet.create({ fade });
