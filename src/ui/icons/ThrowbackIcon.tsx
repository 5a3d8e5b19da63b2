/*
 * Draws Phosphor's clock with a counter-clockwise arrow in regular weight, 24 across by default.
 */
import { ClockCounterClockwiseIcon } from 'phosphor-react-native/src/icons/ClockCounterClockwise';

import type { IconProps } from './iconProps';

export function ThrowbackIcon({ size = 24, color }: IconProps) {
  return <ClockCounterClockwiseIcon color={color} size={size} weight="regular" />;
}
