/*
 * Draws Phosphor's globe showing the western hemisphere, in regular weight and the caller's
 * colour.
 */
import { GlobeHemisphereWestIcon } from 'phosphor-react-native/src/icons/GlobeHemisphereWest';

import type { IconProps } from './iconProps';

export function PublicIcon({ size = 24, color }: IconProps) {
  return <GlobeHemisphereWestIcon color={color} size={size} weight="regular" />;
}
