import { CheckIcon } from 'phosphor-react-native/src/icons/Check';

import type { IconProps } from './iconProps';

export function CheckThinIcon({ size = 24, color }: IconProps) {
  return <CheckIcon color={color} size={size} weight="thin" />;
}
