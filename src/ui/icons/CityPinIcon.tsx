import { MapPinIcon } from 'phosphor-react-native/src/icons/MapPin';

import type { IconProps } from './iconProps';

export function CityPinIcon({ size = 24, color }: IconProps) {
  return <MapPinIcon color={color} size={size} weight="regular" />;
}
