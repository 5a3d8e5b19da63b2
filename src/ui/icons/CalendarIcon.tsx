import { CalendarBlankIcon } from 'phosphor-react-native/src/icons/CalendarBlank';

import type { IconProps } from './iconProps';

export function CalendarIcon({ size = 24, color }: IconProps) {
  return <CalendarBlankIcon color={color} size={size} weight="regular" />;
}
