/*
 * Draws Phosphor's single user filled in, 24 across by default.
 */
import { UserIcon } from 'phosphor-react-native/src/icons/User';

import type { IconProps } from './iconProps';

export function ProfileIcon({ size = 24, color }: IconProps) {
  return <UserIcon color={color} size={size} weight="fill" />;
}
