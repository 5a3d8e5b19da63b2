/*
 * Draws the YouTube logo in outline, tinted with whatever colour the caller gives.
 */
import { YoutubeLogoIcon } from 'phosphor-react-native/src/icons/YoutubeLogo';

import type { IconProps } from './iconProps';

export function YouTubeIcon({ size = 24, color }: IconProps) {
  return <YoutubeLogoIcon color={color} size={size} weight="regular" />;
}
