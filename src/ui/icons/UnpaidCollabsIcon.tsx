/*
 * Draws a filled light bulb with five stroked rays above and beside it, both in one colour, white
 * by default.
 */
import Svg, { Path } from 'react-native-svg';

import type { IconProps } from './iconProps';

/** A bright idea: what people make for the joy of it. */
export function UnpaidCollabsIcon({ size = 24, color = '#ffffff' }: IconProps) {
  // The field is 12 by 12, so at size 24 the 0.8 stroke comes out 1.6 wide.
  return (
    <Svg fill="none" height={size} viewBox="0 0 12 12" width={size}>
      <Path
        d="M6 3.2a2.5 2.5 0 0 0-1.6 4.4c.4.4.6.7.6 1.2v.3h2v-.3c0-.5.2-.8.6-1.2A2.5 2.5 0 0 0 6 3.2ZM5 9.7h2v.4a.7.7 0 0 1-.7.7h-.6a.7.7 0 0 1-.7-.7Z"
        fill={color}
      />
      <Path
        d="M6 .7v1.1M2.5 2.2l.8.8M9.5 2.2l-.8.8M1.1 5.7h1.1M9.8 5.7h1.1"
        stroke={color}
        strokeLinecap="round"
        strokeWidth={0.8}
      />
    </Svg>
  );
}
