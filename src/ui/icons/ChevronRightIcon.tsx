import Svg, { Path } from 'react-native-svg';

import type { IconProps } from './iconProps';

/** The chevron beside list rows and links. */
export function ChevronRightIcon({ size = 24, color }: IconProps) {
  return (
    <Svg fill="none" height={size} viewBox="0 0 50 50" width={size}>
      <Path
        d="M15.1957 45.5L34.1432 25.6912C34.5107 25.3069 34.5107 24.6931 34.1432 24.3088L15.1957 4.5"
        stroke={color}
        strokeLinecap="round"
        strokeWidth={6.2}
      />
    </Svg>
  );
}
