/*
 * Draws Phosphor's bell in outline, the unfilled twin of NotificationsActiveIcon.
 */
import { BellIcon } from 'phosphor-react-native/src/icons/Bell';

import type { IconProps } from './iconProps';

export function NotificationsIcon({ size = 24, color }: IconProps) {
  return <BellIcon color={color} size={size} weight="regular" />;
}
