/*
 * Puts a white TikTok logo on a near-black disc; callers choose the size, not the colour.
 */
import { TiktokLogoIcon } from 'phosphor-react-native/src/icons/TiktokLogo';

import type { IconProps } from './iconProps';
import { ServiceCircle } from './ServiceCircle';

export function TikTokShareIcon({ size = 24 }: Pick<IconProps, 'size'>) {
  return <ServiceCircle bg="#111316" logo={TiktokLogoIcon} size={size} />;
}
