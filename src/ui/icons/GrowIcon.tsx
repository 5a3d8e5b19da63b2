import { PlantIcon } from 'phosphor-react-native/src/icons/Plant';

import type { IconProps } from './iconProps';

export function GrowIcon({ size = 24, color }: IconProps) {
  return <PlantIcon color={color} size={size} weight="regular" />;
}
