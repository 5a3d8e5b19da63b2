import { useId } from 'react';
import Svg, { Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { HEART_PATH } from '@/features/photos/heartPath';
import { darkColors } from '@/ui/theme/palette';

import { STUFF_PATH } from './wordPaths';
import type { WordMarkProps } from './WorkListGraphic';

/** The word-mark of the works that a member loves. */
export function StuffILove({ width, height }: WordMarkProps) {
  const gradientId = `stuff-i-love-linear-gradient-${useId()}`;
  return (
    <Svg height={height} viewBox="0 0 250 100" width={width}>
      <Defs>
        <LinearGradient id={gradientId} x1="1" x2="0" y1="0" y2="1">
          <Stop offset="0" stopColor="#FA00FF" />
          <Stop offset="1" stopColor="#FF0000" />
        </LinearGradient>
      </Defs>
      <G transform="translate(53 98) rotate(-90)">
        <Path d={STUFF_PATH} fill="none" stroke={darkColors.fg} strokeLinejoin="round" strokeWidth={1.3} />
      </G>
      <Rect fill={darkColors.fg} height={98} width={17} x={74} y={1} />
      <G transform="translate(108 -7) scale(2.28)">
        <Path d={HEART_PATH} fill={`url(#${gradientId})`} />
      </G>
    </Svg>
  );
}
