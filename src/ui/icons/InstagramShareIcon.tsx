import { InstagramLogoIcon } from 'phosphor-react-native/src/icons/InstagramLogo';

import type { IconProps } from './iconProps';
import { ServiceCircle } from './ServiceCircle';

export function InstagramShareIcon({ size = 24 }: Pick<IconProps, 'size'>) {
  return <ServiceCircle bg="#d62e78" logo={InstagramLogoIcon} size={size} />;
}
