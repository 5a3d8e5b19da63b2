/*
 * Draws Phosphor's funnel in outline, passing size and colour straight through.
 */
import { FunnelIcon } from 'phosphor-react-native/src/icons/Funnel';

import type { IconProps } from './iconProps';

export function JobFilteredIcon({ size = 24, color }: IconProps) {
  return <FunnelIcon color={color} size={size} weight="regular" />;
}
