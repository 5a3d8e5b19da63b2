/*
 * Draws Phosphor's star filled in, 24 across unless told otherwise.
 */
import { StarIcon } from 'phosphor-react-native/src/icons/Star';

import type { IconProps } from './iconProps';

export function StarFilledIcon({ size = 24, color }: IconProps) {
  return <StarIcon color={color} size={size} weight="fill" />;
}
