import Svg, { Path } from 'react-native-svg';

import type { IconProps } from './iconProps';

/** In Google's own colours, which people look for; it takes no other. */
export function GoogleIcon({ size = 24 }: Pick<IconProps, 'size'>) {
  return (
    <Svg fill="none" height={size} strokeWidth={4} viewBox="0 0 24 24" width={size}>
      <Path d="M18.01 5.99A8.5 8.5 0 0 0 4.43 8.1" stroke="#EA4335" />
      <Path d="M4.43 8.1A8.5 8.5 0 0 0 4.43 15.9" stroke="#FBBC05" />
      <Path d="M4.43 15.9A8.5 8.5 0 0 0 17.69 18.32" stroke="#34A853" />
      <Path d="M17.69 18.32A8.5 8.5 0 0 0 20.5 12H12" stroke="#4285F4" />
    </Svg>
  );
}
