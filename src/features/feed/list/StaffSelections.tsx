import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { darkColors } from '@/ui/theme/palette';

import { SELECTIONS_PATH, STAFF_PATH } from './wordPaths';
import type { WordMarkProps } from './WorkListGraphic';

/** The word-mark of the staff's choice, circled as on a contact sheet. */
export function StaffSelections({ width, height }: WordMarkProps) {
  const gradientId = `staff-selections-linear-gradient-${useId()}`;
  return (
    <Svg height={height} viewBox="0 0 250 100" width={width}>
      <Defs>
        <LinearGradient gradientUnits="userSpaceOnUse" id={gradientId} x1="0" x2="250" y1="90" y2="30">
          <Stop offset="0" stopColor="#FA00FF" />
          <Stop offset="1" stopColor="#FFAD33" />
        </LinearGradient>
      </Defs>
      <Path d={STAFF_PATH} fill={darkColors.fg} />
      <Path d={SELECTIONS_PATH} fill={darkColors.fg} />
      <Path
        d="M204 24C142 15 62 21 25 42-6 60 12 85 62 93 122 101 208 97 234 75 256 54 230 36 176 31 140 28 104 31 80 38"
        fill="none"
        stroke={`url(#${gradientId})`}
        strokeLinecap="round"
        strokeWidth={3}
      />
    </Svg>
  );
}
