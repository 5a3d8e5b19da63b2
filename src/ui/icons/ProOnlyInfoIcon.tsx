/*
 * Draws a question mark disc filled with a gradient between two theme colours. The theme gives the
 * stops, so the disc changes along with it.
 */
import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { useTheme } from '@/ui/theme/themes';

/**
 * Disc, dot and hook are parts of one path on a 512 by 512 field, so a single fill paints them.
 */
const PATH =
  'M256 .16a255.84 255.84 0 1 0 255.84 255.84A256.11 256.11 0 0 0 256 .16m0 413.28a29.52 29.52 0 1 1 29.52-29.52a29.52 29.52 0 0 1-29.52 29.52m19.68-119.85v1.77a19.68 19.68 0 0 1-39.36 0v-19.68a19.68 19.68 0 0 1 19.68-19.68c32.55 0 59.04-22.14 59.04-49.2s-26.49-49.2-59.04-49.2s-59.04 22.14-59.04 49.2v9.84a19.68 19.68 0 0 1-39.36 0v-9.84c0-48.83 44.13-88.56 98.4-88.56s98.4 39.73 98.4 88.56c0 42.75-33.85 78.55-78.72 86.79';

/** A question mark on a disc, in the colours of what only paying members have. */
export function ProOnlyInfoIcon(props: { readonly size?: number }) {
  // Unlike a default value, this also turns a size of 0 into 24.
  const size = props.size || 24;
  // Each mounted icon needs its own id, or two discs would refer to the same gradient.
  const gradientId = `pro-only-info-gradient-${useId()}`;
  const { colors } = useTheme();
  return (
    <Svg height={size} viewBox="0 0 512 512" width={size}>
      <Defs>
        <LinearGradient id={gradientId} x1="0%" x2="100%" y1="0%" y2="0%">
          <Stop offset="0" stopColor={colors.primaryGradMutedStart} />
          <Stop offset="1" stopColor={colors.primaryGradMutedEnd} />
        </LinearGradient>
      </Defs>
      <Path d={PATH} fill={`url(#${gradientId})`} />
    </Svg>
  );
}
