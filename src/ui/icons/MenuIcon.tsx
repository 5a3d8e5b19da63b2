/*
 * Draws Phosphor's list glyph in bold, 24 across by default.
 */
import { ListIcon } from 'phosphor-react-native/src/icons/List';

import type { IconProps } from './iconProps';

export function MenuIcon({ size = 24, color }: IconProps) {
  return <ListIcon color={color} size={size} weight="bold" />;
}
