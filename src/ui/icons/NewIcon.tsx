/*
 * Draws Phosphor's sparkle in outline, 24 across unless a size is given.
 */
import { SparkleIcon } from 'phosphor-react-native/src/icons/Sparkle';

import type { IconProps } from './iconProps';

export function NewIcon({ size = 24, color }: IconProps) {
  return <SparkleIcon color={color} size={size} weight="regular" />;
}
