/*
 * Draws Phosphor's play triangle inside a circle, both in regular outline weight.
 */
import { PlayCircleIcon } from 'phosphor-react-native/src/icons/PlayCircle';

import type { IconProps } from './iconProps';

export function PlayWithCircleIcon({ size = 24, color }: IconProps) {
  return <PlayCircleIcon color={color} size={size} weight="regular" />;
}
