/*
 * Draws Phosphor's baby face in outline, 24 across by default.
 */
import { BabyIcon } from 'phosphor-react-native/src/icons/Baby';

import type { IconProps } from './iconProps';

export function UnderageIcon({ size = 24, color }: IconProps) {
  return <BabyIcon color={color} size={size} weight="regular" />;
}
