/*
 * Draws Phosphor's heart filled in; LoveOutlineIcon draws the same heart unfilled.
 */
import { HeartIcon as Heart } from 'phosphor-react-native/src/icons/Heart';

import type { IconProps } from './iconProps';

export function LoveFilledIcon({ size = 24, color }: IconProps) {
  return <Heart color={color} size={size} weight="fill" />;
}
