/*
 * Draws Phosphor's seal with a check mark, filled with the caller's colour.
 */
import { SealCheckIcon } from 'phosphor-react-native/src/icons/SealCheck';

import type { IconProps } from './iconProps';

export function NotableIcon({ size = 24, color }: IconProps) {
  return <SealCheckIcon color={color} size={size} weight="fill" />;
}
