/*
 * Draws Phosphor's ruler in regular weight, 24 across unless told otherwise.
 */
import { RulerIcon } from 'phosphor-react-native/src/icons/Ruler';

import type { IconProps } from './iconProps';

export function MeasurementsIcon({ size = 24, color }: IconProps) {
  return <RulerIcon color={color} size={size} weight="regular" />;
}
