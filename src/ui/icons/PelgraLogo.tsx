import { useId } from 'react';
import Svg, { Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';

import { BURST_GRADIENT, BURST_PATH } from './burstPath';
import { WORD_MARK_PATH } from './wordMarkPath';

/** The mark and the space after it. */
const MARK_WIDTH = 30;
const WORD_WIDTH = 80;

interface PelgraLogoProps {
  readonly width: number;
  readonly height: number;
  /** The word's. */
  readonly color: string;
  readonly showBurst?: boolean;
  readonly burstColor?: string;
}

/** The service's name, with its mark before it. */
export function PelgraLogo({ width, height, color, showBurst, burstColor }: PelgraLogoProps) {
  // Two logos on one screen must not share a gradient: one that goes away would take the other's colour along.
  const gradientId = `pelgra-logo-linear-gradient-${useId()}`;
  const wordLeft = showBurst ? MARK_WIDTH : 0;
  return (
    <Svg
      accessibilityLabel="Pelgra"
      accessibilityRole="image"
      height={height}
      viewBox={`0 0 ${wordLeft + WORD_WIDTH} 24`}
      width={width}
    >
      {showBurst ? (
        <>
          {burstColor ? null : (
            <Defs>
              <LinearGradient id={gradientId} x1="0" x2="1" y1="0" y2="1">
                <Stop offset="0" stopColor={BURST_GRADIENT[0]} />
                <Stop offset="1" stopColor={BURST_GRADIENT[1]} />
              </LinearGradient>
            </Defs>
          )}
          <Path d={BURST_PATH} fill={burstColor ?? `url(#${gradientId})`} fillRule="evenodd" />
        </>
      ) : null}
      <G transform={`translate(${wordLeft} 0)`}>
        <Path d={WORD_MARK_PATH} fill={color} />
      </G>
    </Svg>
  );
}

export function PelgraLogoNoBurst(props: Pick<PelgraLogoProps, 'width' | 'height' | 'color'>) {
  return <PelgraLogo {...props} />;
}
