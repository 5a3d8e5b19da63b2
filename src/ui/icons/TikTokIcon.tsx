/*
 * Draws the TikTok logo in outline, tinted with whatever colour the caller gives.
 */
import { TiktokLogoIcon } from 'phosphor-react-native/src/icons/TiktokLogo';

import type { IconProps } from './iconProps';

export function TikTokIcon({ size = 24, color }: IconProps) {
  return <TiktokLogoIcon color={color} size={size} weight="regular" />;
}
