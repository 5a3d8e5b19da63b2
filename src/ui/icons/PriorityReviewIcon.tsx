/*
 * Draws Phosphor's countdown clock in regular weight, 24 across unless a size is given.
 */
import { ClockCountdownIcon } from 'phosphor-react-native/src/icons/ClockCountdown';

import type { IconProps } from './iconProps';

export function PriorityReviewIcon({ size = 24, color }: IconProps) {
  return <ClockCountdownIcon color={color} size={size} weight="regular" />;
}
