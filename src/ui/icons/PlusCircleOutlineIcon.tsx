/*
 * Draws Phosphor's plus inside a circle in outline, 24 across by default.
 */
import { PlusCircleIcon } from 'phosphor-react-native/src/icons/PlusCircle';

import type { IconProps } from './iconProps';

export function PlusCircleOutlineIcon({ size = 24, color }: IconProps) {
  return <PlusCircleIcon color={color} size={size} weight="regular" />;
}
