/*
 * Draws Phosphor's counter-clockwise arrow in regular weight, with the caller's size and colour.
 */
import { ArrowCounterClockwiseIcon } from 'phosphor-react-native/src/icons/ArrowCounterClockwise';

import type { IconProps } from './iconProps';

export function UnblockIcon({ size = 24, color }: IconProps) {
  return <ArrowCounterClockwiseIcon color={color} size={size} weight="regular" />;
}
