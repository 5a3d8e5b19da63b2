/*
 * Draws Phosphor's open eye in outline, the counterpart of SensitiveContentIcon's crossed-out one.
 */
import { EyeIcon as Eye } from 'phosphor-react-native/src/icons/Eye';

import type { IconProps } from './iconProps';

export function SensitiveContentShowingIcon({ size = 24, color }: IconProps) {
  return <Eye color={color} size={size} weight="regular" />;
}
