/*
 * Draws three heads and one shared shoulder line, all stroked with a single gradient that
 * GradientFillDark defines under an id made here.
 */
import { useId } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';

import { GradientFillDark } from './GradientFillDark';
import type { IconProps } from './iconProps';

const [WIDTH, HEIGHT] = [61, 27];
const SHOULDERS =
  'M1.5 25.5C1.5 20 6 17 12 17c3 0 5.4.7 7.2 2C21.6 16.4 25.7 15 30.5 15s8.9 1.4 11.3 4c1.8-1.3 4.2-2 7.2-2 6 0 10.5 3 10.5 8.5';

/** Three people side by side, always in the brand's colours. */
export function NetworkIcon({ size = 24 }: Pick<IconProps, 'size'>) {
  // Unique to each mounted icon, so two on one screen never point at the same gradient.
  const gradientId = `network-icon-gradient-${useId()}`;
  const line = {
    fill: 'none',
    stroke: `url(#${gradientId})`,
    strokeLinecap: 'round',
    strokeWidth: 2,
  } as const;
  // The given size is the width; height keeps the 61 by 27 shape, so 24 wide is about 10.6 high.
  return (
    <Svg height={(size * HEIGHT) / WIDTH} viewBox={`0 0 ${WIDTH} ${HEIGHT}`} width={size}>
      <GradientFillDark id={gradientId} size={WIDTH} />
      <Circle cx={12} cy={9.5} r={4} {...line} />
      <Circle cx={30.5} cy={6.5} r={5} {...line} />
      <Circle cx={49} cy={9.5} r={4} {...line} />
      <Path d={SHOULDERS} {...line} />
    </Svg>
  );
}
