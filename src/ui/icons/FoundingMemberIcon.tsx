import { useId } from 'react';
import Svg, { Circle, Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';

import { BURST_PATH } from './burstPath';

interface FoundingMemberIconProps {
  readonly size: number;
  readonly startColor: string;
  readonly endColor: string;
}

/** The service's mark in a seal, for those who were there from the beginning. */
export function FoundingMemberIcon({ size, startColor, endColor }: FoundingMemberIconProps) {
  const gradientId = useId();
  const paint = `url(#${gradientId})`;
  return (
    <Svg fill="none" height={size} viewBox="0 0 24 24" width={size}>
      <Defs>
        <LinearGradient gradientUnits="userSpaceOnUse" id={gradientId} x1={0} x2={24} y1={0} y2={24}>
          <Stop offset={0} stopColor={startColor} />
          <Stop offset={1} stopColor={endColor} />
        </LinearGradient>
      </Defs>
      <Circle cx={12} cy={12} r={11} stroke={paint} strokeWidth={1.5} />
      <G transform="translate(4.8 4.8) scale(0.6)">
        <Path d={BURST_PATH} fill={paint} fillRule="evenodd" />
      </G>
    </Svg>
  );
}
