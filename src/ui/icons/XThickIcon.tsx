/*
 * Draws Phosphor's cross in bold; XThinIcon is the thin one.
 */
import { XIcon } from 'phosphor-react-native/src/icons/X';

import type { IconProps } from './iconProps';

export function XThickIcon({ size = 24, color }: IconProps) {
  return <XIcon color={color} size={size} weight="bold" />;
}
