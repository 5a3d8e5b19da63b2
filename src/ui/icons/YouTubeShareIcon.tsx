/*
 * Puts a white YouTube logo on a red disc through ServiceCircle; callers can set just the size.
 */
import { YoutubeLogoIcon } from 'phosphor-react-native/src/icons/YoutubeLogo';

import type { IconProps } from './iconProps';
import { ServiceCircle } from './ServiceCircle';

export function YouTubeShareIcon({ size = 24 }: Pick<IconProps, 'size'>) {
  return <ServiceCircle bg="#e62117" logo={YoutubeLogoIcon} size={size} />;
}
