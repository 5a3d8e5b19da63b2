/*
 * Draws Phosphor's pair of down and up arrows in regular weight.
 */
import { ArrowsDownUpIcon } from 'phosphor-react-native/src/icons/ArrowsDownUp';

import type { IconProps } from './iconProps';

export function SortIcon({ size = 24, color }: IconProps) {
  return <ArrowsDownUpIcon color={color} size={size} weight="regular" />;
}
