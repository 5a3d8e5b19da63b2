/*
 * Draws Phosphor's broad share arrow in outline, with the caller's size and colour.
 */
import { ShareFatIcon as ShareFat } from 'phosphor-react-native/src/icons/ShareFat';

import type { IconProps } from './iconProps';

export function ShareOutlineIcon({ size = 24, color }: IconProps) {
  return <ShareFat color={color} size={size} weight="regular" />;
}
