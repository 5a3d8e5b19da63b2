/*
 * Draws Phosphor's group of three people in outline, in the caller's colour.
 */
import { UsersThreeIcon } from 'phosphor-react-native/src/icons/UsersThree';

import type { IconProps } from './iconProps';

export function MyNetworkIcon({ size = 24, color }: IconProps) {
  return <UsersThreeIcon color={color} size={size} weight="regular" />;
}
