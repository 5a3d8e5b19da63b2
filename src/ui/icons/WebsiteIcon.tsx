/*
 * Draws Phosphor's globe with grid lines in outline, 24 across by default.
 */
import { GlobeIcon } from 'phosphor-react-native/src/icons/Globe';

import type { IconProps } from './iconProps';

export function WebsiteIcon({ size = 24, color }: IconProps) {
  return <GlobeIcon color={color} size={size} weight="regular" />;
}
