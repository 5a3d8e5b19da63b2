import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { BURST_GRADIENT, BURST_PATH } from './burstPath';

interface PelgraBurstProps {
  readonly width: number;
  readonly height: number;
  readonly color?: string;
}

/** The service's own mark. */
export function PelgraBurst({ width, height, color }: PelgraBurstProps) {
  // Two marks on one screen must not share a gradient: one that goes away would take the other's colour along.
  const gradientId = `pelgra-burst-linear-gradient-${useId()}`;
  return (
    <Svg height={height} viewBox="0 0 24 24" width={width}>
      {color ? null : (
        <Defs>
          <LinearGradient id={gradientId} x1="0" x2="1" y1="0" y2="1">
            <Stop offset="0" stopColor={BURST_GRADIENT[0]} />
            <Stop offset="1" stopColor={BURST_GRADIENT[1]} />
          </LinearGradient>
        </Defs>
      )}
      <Path d={BURST_PATH} fill={color ?? `url(#${gradientId})`} fillRule="evenodd" />
    </Svg>
  );
}
