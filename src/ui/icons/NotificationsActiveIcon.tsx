/*
 * Draws Phosphor's bell filled in; NotificationsIcon draws it in outline.
 */
import { BellIcon } from 'phosphor-react-native/src/icons/Bell';

import type { IconProps } from './iconProps';

export function NotificationsActiveIcon({ size = 24, color }: IconProps) {
  return <BellIcon color={color} size={size} weight="fill" />;
}
