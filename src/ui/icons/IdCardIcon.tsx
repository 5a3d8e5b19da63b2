import { IdentificationCardIcon } from 'phosphor-react-native/src/icons/IdentificationCard';

import type { IconProps } from './iconProps';

export function IdCardIcon({ size = 24, color }: IconProps) {
  return <IdentificationCardIcon color={color} size={size} weight="regular" />;
}
