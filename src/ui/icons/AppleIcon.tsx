import { AppleLogoIcon } from 'phosphor-react-native/src/icons/AppleLogo';

import type { IconProps } from './iconProps';

export function AppleIcon({ size = 24, color }: IconProps) {
  return <AppleLogoIcon color={color} size={size} weight="fill" />;
}
