/*
 * Draws Phosphor's box with an upward arrow in regular weight, 24 across by default.
 */
import { BoxArrowUpIcon } from 'phosphor-react-native/src/icons/BoxArrowUp';

import type { IconProps } from './iconProps';

export function UnarchiveIcon({ size = 24, color }: IconProps) {
  return <BoxArrowUpIcon color={color} size={size} weight="regular" />;
}
