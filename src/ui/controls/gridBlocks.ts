import { Animated } from 'react-native';

import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';

import type { GridKey, Point } from './gridOrder';

export interface GridBlock {
  readonly key: GridKey;
  /** Where it is drawn. */
  readonly position: Animated.ValueXY;
}

const GLIDE_DURATION = 200;

/** Gives the same list while the same items are there. */
export function updateBlocks(
  blocks: readonly GridBlock[],
  data: readonly { readonly key: GridKey }[],
): readonly GridBlock[] {
  const present = new Set(data.map(({ key }) => key));
  const known = new Set(blocks.map(({ key }) => key));
  const added = data.filter(({ key }) => !known.has(key));
  if (added.length === 0 && present.size === blocks.length) return blocks;
  return [
    ...blocks.filter(({ key }) => present.has(key)),
    ...added.map(({ key }) => ({ key, position: new Animated.ValueXY() })),
  ];
}

export function glide(position: Animated.ValueXY, toValue: Point) {
  Animated.timing(position, {
    toValue: { ...toValue },
    duration: isReducedMotion() ? 0 : GLIDE_DURATION,
    useNativeDriver: USE_NATIVE_DRIVER_IN_USE,
  }).start();
}
