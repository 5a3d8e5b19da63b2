import { BuildingsIcon } from 'phosphor-react-native/src/icons/Buildings';

import type { IconProps } from './iconProps';

export function AgencyIcon({ size = 24, color }: IconProps) {
  return <BuildingsIcon color={color} size={size} weight="regular" />;
}
