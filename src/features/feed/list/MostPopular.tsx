import { useId } from 'react';
import Svg, { Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';

import { darkColors } from '@/ui/theme/palette';

import { MOST_PATH, POPULAR_PATH } from './wordPaths';
import type { WordMarkProps } from './WorkListGraphic';

const LAVENDER = '#B586FD';
const CYAN = '#4AE5F5';

/** The word-mark of the most loved works of all time. */
export function MostPopular({ width, height }: WordMarkProps) {
  const id = useId();
  const outlineId = `most-popular-linear-gradient-1-${id}`;
  const arrowId = `most-popular-linear-gradient-2-${id}`;
  return (
    <Svg height={height} viewBox="0 0 250 100" width={width}>
      <Defs>
        <LinearGradient gradientUnits="userSpaceOnUse" id={outlineId} x1="0" x2="250" y1="60" y2="60">
          <Stop offset="0" stopColor={LAVENDER} />
          <Stop offset="1" stopColor={CYAN} />
        </LinearGradient>
        <LinearGradient gradientUnits="userSpaceOnUse" id={arrowId} x1="96" x2="219" y1="0" y2="0">
          <Stop offset="0" stopColor={LAVENDER} stopOpacity={0} />
          <Stop offset="0.35" stopColor={LAVENDER} />
          <Stop offset="1" stopColor={CYAN} />
        </LinearGradient>
      </Defs>
      <Path d={MOST_PATH} fill={darkColors.fg} />
      <Path
        d="M96 24 128 9 146 21 216 5M203 1.5 219 4.3 209.5 17"
        fill="none"
        stroke={`url(#${arrowId})`}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={3.2}
      />
      <G transform="translate(4 4)">
        <Path d={POPULAR_PATH} fill="none" stroke={`url(#${outlineId})`} strokeWidth={1.3} />
      </G>
      <Path d={POPULAR_PATH} fill={darkColors.fg} />
    </Svg>
  );
}
