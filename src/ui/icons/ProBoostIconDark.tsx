/*
 * Draws Phosphor's launching rocket as a solid shape.
 */
import { RocketLaunchIcon } from 'phosphor-react-native/src/icons/RocketLaunch';

import type { IconProps } from './iconProps';

/** Something takes off. */
export function ProBoostIconDark({ size = 24, color }: IconProps) {
  // The colour comes from the caller; nothing here reads the theme.
  return <RocketLaunchIcon color={color} size={size} weight="fill" />;
}
