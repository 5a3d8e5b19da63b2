import { InstagramLogoIcon } from 'phosphor-react-native/src/icons/InstagramLogo';

import type { IconProps } from './iconProps';

export function InstagramIcon({ size = 24, color }: IconProps) {
  return <InstagramLogoIcon color={color} size={size} weight="regular" />;
}
