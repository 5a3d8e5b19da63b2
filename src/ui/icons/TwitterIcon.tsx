/*
 * Draws the Twitter logo in outline, tinted with whatever colour the caller gives.
 */
import { TwitterLogoIcon } from 'phosphor-react-native/src/icons/TwitterLogo';

import type { IconProps } from './iconProps';

export function TwitterIcon({ size = 24, color }: IconProps) {
  return <TwitterLogoIcon color={color} size={size} weight="regular" />;
}
