/*
 * Draws the Pinterest logo in outline, tinted with whatever colour the caller gives.
 */
import { PinterestLogoIcon } from 'phosphor-react-native/src/icons/PinterestLogo';

import type { IconProps } from './iconProps';

export function PinterestIcon({ size = 24, color }: IconProps) {
  return <PinterestLogoIcon color={color} size={size} weight="regular" />;
}
