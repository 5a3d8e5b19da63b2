/*
 * Draws Phosphor's group of users filled in, 24 across by default.
 */
import { UsersIcon } from 'phosphor-react-native/src/icons/Users';

import type { IconProps } from './iconProps';

export function PeopleFilledIcon({ size = 24, color }: IconProps) {
  return <UsersIcon color={color} size={size} weight="fill" />;
}
