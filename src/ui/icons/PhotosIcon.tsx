/*
 * Draws Phosphor's stacked pictures in regular weight, 24 across unless told otherwise.
 */
import { ImagesIcon as Images } from 'phosphor-react-native/src/icons/Images';

import type { IconProps } from './iconProps';

export function PhotosIcon({ size = 24, color }: IconProps) {
  return <Images color={color} size={size} weight="regular" />;
}
