import Svg, { Path } from 'react-native-svg';

import type { IconProps } from './iconProps';

/** The chevron beside what opens from the left. */
export function ChevronLeftIcon({ size = 24, color }: IconProps) {
  return (
    <Svg fill="none" height={size} viewBox="0 0 50 50" width={size}>
      <Path
        d="M34.8043 45.5L15.8568 25.6912C15.4893 25.3069 15.4893 24.6931 15.8568 24.3088L34.8043 4.5"
        stroke={color}
        strokeLinecap="round"
        strokeWidth={6.2}
      />
    </Svg>
  );
}
