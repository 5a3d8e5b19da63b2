import Svg, { Path } from 'react-native-svg';

import type { IconProps } from './iconProps';

/** The chevron of an open section. */
export function ChevronUpIcon({ size = 24, color }: IconProps) {
  return (
    <Svg fill="none" height={size} viewBox="0 0 50 50" width={size}>
      <Path
        d="M4.5 34.8043L24.3088 15.8568C24.6931 15.4893 25.3069 15.4893 25.6912 15.8568L45.5 34.8043"
        stroke={color}
        strokeLinecap="round"
        strokeWidth={6.2}
      />
    </Svg>
  );
}
