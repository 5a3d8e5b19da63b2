/*
 * Draws Phosphor's plus in its thinnest weight and the caller's colour.
 */
import { PlusIcon } from 'phosphor-react-native/src/icons/Plus';

import type { IconProps } from './iconProps';

export function PlusThinIcon({ size = 24, color }: IconProps) {
  return <PlusIcon color={color} size={size} weight="thin" />;
}
