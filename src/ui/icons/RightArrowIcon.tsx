/*
 * Draws a long right arrow, filled either with a plain colour or with a fixed blue gradient
 * defined inside the drawing.
 */
import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

interface RightArrowIconProps {
  readonly size: number;
  /** Any colour, or "gradient". */
  readonly color?: string;
}

const PATH =
  'M21.3 .7a1 1 0 0 1 1.42 0l4.6 4.6a1 1 0 0 1 0 1.4l-4.6 4.6a1 1 0 0 1-1.42-1.42L24.2 7H1.6a1 1 0 0 1 0-2h22.6l-2.9-2.88a1 1 0 0 1 0-1.42Z';

/** A long arrow. */
export function RightArrowIcon({ size, color }: RightArrowIconProps) {
  // Made even when a plain colour is used, since hooks must run on each render in the same order.
  const gradientId = `right-arrow-gradient-${useId()}`;
  // The match is exact: "Gradient" is handed to the path as if it were a colour.
  const isGradient = color === 'gradient';
  // Size is the width, and height follows at 12 to 28, so 56 wide is 24 high.
  return (
    <Svg fill="none" height={(size * 12) / 28} viewBox="0 0 28 12" width={size}>
      {isGradient ? (
        <Defs>
          <LinearGradient
            gradientUnits="userSpaceOnUse"
            id={gradientId}
            x1={8.73118}
            x2={21.7923}
            y1={12}
            y2={16.8203}
          >
            <Stop offset="0" stopColor="#65ccf7" />
            <Stop offset="1" stopColor="#4AE5F5" />
          </LinearGradient>
        </Defs>
      ) : null}
      <Path d={PATH} fill={isGradient ? `url(#${gradientId})` : color} />
    </Svg>
  );
}
