/*
 * Draws Phosphor's rising trend line in bold and the caller's colour.
 */
import { TrendUpIcon } from 'phosphor-react-native/src/icons/TrendUp';

import type { IconProps } from './iconProps';

export function TrendingIcon({ size = 24, color }: IconProps) {
  return <TrendUpIcon color={color} size={size} weight="bold" />;
}
