import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import type { IconProps } from './iconProps';

/** A check mark in the brand's colours. */
export function CheckThickGradientIcon({ size = 24 }: Pick<IconProps, 'size'>) {
  const gradientId = useId();
  return (
    <Svg fill="none" height={(size * 12) / 13} viewBox="0 0 13 12" width={size}>
      <Defs>
        <LinearGradient
          gradientUnits="userSpaceOnUse"
          id={gradientId}
          x1={4.01232}
          x2={10.5804}
          y1={11.2}
          y2={12.4853}
        >
          <Stop stopColor="#B586FD" />
          <Stop offset={1} stopColor="#4AE5F5" />
        </LinearGradient>
      </Defs>
      <Path
        d="M1.6 6.6 4.9 10 11.4 2"
        stroke={`url(#${gradientId})`}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={2.6}
      />
    </Svg>
  );
}
