/*
 * Draws Phosphor's waste bin in outline, 24 across unless a size is given.
 */
import { TrashIcon as Trash } from 'phosphor-react-native/src/icons/Trash';

import type { IconProps } from './iconProps';

export function TrashOutlineIcon({ size = 24, color }: IconProps) {
  return <Trash color={color} size={size} weight="regular" />;
}
