/*
 * Phosphor's solid play triangle, renamed on import because PlayIcon is exported here.
 */
import { PlayIcon as Play } from 'phosphor-react-native/src/icons/Play';

import type { IconProps } from './iconProps';

export function PlayIcon({ size = 24, color }: IconProps) {
  return <Play color={color} size={size} weight="fill" />;
}
