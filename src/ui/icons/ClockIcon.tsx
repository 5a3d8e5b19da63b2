import { ClockIcon as Clock } from 'phosphor-react-native/src/icons/Clock';

import type { IconProps } from './iconProps';

export function ClockIcon({ size = 24, color }: IconProps) {
  return <Clock color={color} size={size} weight="regular" />;
}
