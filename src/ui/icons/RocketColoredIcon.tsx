/*
 * Draws Phosphor's launching rocket in two tones, leaving the second to the library's defaults.
 */
import { RocketLaunchIcon } from 'phosphor-react-native/src/icons/RocketLaunch';

import type { IconProps } from './iconProps';

export function RocketColoredIcon({ size = 24, color }: IconProps) {
  return <RocketLaunchIcon color={color} size={size} weight="duotone" />;
}
