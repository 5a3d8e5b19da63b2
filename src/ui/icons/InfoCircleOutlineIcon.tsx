import { InfoIcon } from 'phosphor-react-native/src/icons/Info';

import type { IconProps } from './iconProps';

export function InfoCircleOutlineIcon({ size = 24, color }: IconProps) {
  return <InfoIcon color={color} size={size} weight="regular" />;
}
