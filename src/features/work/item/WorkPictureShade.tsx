import { Animated, StyleSheet } from 'react-native';

import { Gradient } from '@/platform/Gradient';

import type { WorkDetailLayout } from './WorkDetailItemImage';

const COLORS = ['#00000000', '#00000016'] as const;
/** Darker where the buttons are. */
const LINES = {
  small: { start: { x: 0.3, y: 0 }, end: { x: 0.5, y: 1 } },
  large: { start: { x: 0.6, y: 0.6 }, end: { x: 1, y: 0.25 } },
} as const;

interface WorkPictureShadeProps {
  readonly layout: WorkDetailLayout;
  readonly opacity: Animated.AnimatedInterpolation<number>;
}

/** Lets the buttons over a picture stand out. */
export function WorkPictureShade({ layout, opacity }: WorkPictureShadeProps) {
  return (
    <Animated.View style={[styles.shade, { opacity }]}>
      <Gradient {...LINES[layout]} colors={COLORS} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
