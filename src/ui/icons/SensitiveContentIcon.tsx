/*
 * Draws Phosphor's crossed-out eye in outline; SensitiveContentShowingIcon draws the open one.
 */
import { EyeSlashIcon as EyeSlash } from 'phosphor-react-native/src/icons/EyeSlash';

import type { IconProps } from './iconProps';

export function SensitiveContentIcon({ size = 24, color }: IconProps) {
  return <EyeSlash color={color} size={size} weight="regular" />;
}
