/*
 * Draws Phosphor's simple chain link in regular weight, 24 across by default.
 */
import { LinkSimpleIcon } from 'phosphor-react-native/src/icons/LinkSimple';

import type { IconProps } from './iconProps';

export function LinkIcon({ size = 24, color }: IconProps) {
  return <LinkSimpleIcon color={color} size={size} weight="regular" />;
}
