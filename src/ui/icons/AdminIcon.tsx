import { ShieldStarIcon } from 'phosphor-react-native/src/icons/ShieldStar';

import type { IconProps } from './iconProps';

export function AdminIcon({ size = 24, color }: IconProps) {
  return <ShieldStarIcon color={color} size={size} weight="fill" />;
}
