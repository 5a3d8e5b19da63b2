import { FacebookLogoIcon } from 'phosphor-react-native/src/icons/FacebookLogo';

import type { IconProps } from './iconProps';

export function FacebookIcon({ size = 24, color }: IconProps) {
  return <FacebookLogoIcon color={color} size={size} weight="regular" />;
}
