/*
 * Draws Phosphor's cross in its thinnest weight, 24 across by default.
 */
import { XIcon } from 'phosphor-react-native/src/icons/X';

import type { IconProps } from './iconProps';

export function XThinIcon({ size = 24, color }: IconProps) {
  return <XIcon color={color} size={size} weight="thin" />;
}
