/*
 * Draws a small clock face with two hands, stroked in the caller's colour or else the theme's
 * foreground.
 */
import Svg, { Circle, Path } from 'react-native-svg';

import { useTheme } from '@/ui/theme/themes';

import type { IconProps } from './iconProps';

/**
 * Height as a share of width, rounded down to whole units: 24 gives 15.36, so 15.
 */
const HEIGHT_SHARE = 0.64;

/** A calm clock: somebody looks when its turn comes. */
export function StandardReviewIcon({ size = 24, color }: IconProps) {
  const { colors } = useTheme();
  const line = { fill: 'none', stroke: color ?? colors.fg, strokeWidth: 1.6 } as const;
  return (
    <Svg height={Math.floor(size * HEIGHT_SHARE)} width={size}>
      <Circle cx={15} cy={7} r={6} {...line} />
      <Path d="M15 3.4V7l2.4 1.2" strokeLinecap="round" strokeLinejoin="round" {...line} />
    </Svg>
  );
}
