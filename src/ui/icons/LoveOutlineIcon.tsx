/*
 * Draws Phosphor's heart as an outline, matching LoveFilledIcon in shape and default size.
 */
import { HeartIcon as Heart } from 'phosphor-react-native/src/icons/Heart';

import type { IconProps } from './iconProps';

export function LoveOutlineIcon({ size = 24, color }: IconProps) {
  return <Heart color={color} size={size} weight="regular" />;
}
