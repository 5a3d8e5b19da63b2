import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';

import type { IconProps } from './iconProps';

export function ChevronDownIcon({ size = 24, color }: IconProps) {
  return <CaretDownIcon color={color} size={size} weight="regular" />;
}
