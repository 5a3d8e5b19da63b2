/*
 * Puts a white Twitter logo on a blue disc through ServiceCircle; callers can set just the size.
 */
import { TwitterLogoIcon } from 'phosphor-react-native/src/icons/TwitterLogo';

import type { IconProps } from './iconProps';
import { ServiceCircle } from './ServiceCircle';

export function TwitterShareIcon({ size = 24 }: Pick<IconProps, 'size'>) {
  return <ServiceCircle bg="#1d9bf0" logo={TwitterLogoIcon} size={size} />;
}
