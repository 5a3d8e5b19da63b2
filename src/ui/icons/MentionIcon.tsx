/*
 * Draws Phosphor's at sign in regular weight and the caller's colour.
 */
import { AtIcon as At } from 'phosphor-react-native/src/icons/At';

import type { IconProps } from './iconProps';

export function MentionIcon({ size = 24, color }: IconProps) {
  return <At color={color} size={size} weight="regular" />;
}
