import { SmileyIcon as Smiley } from 'phosphor-react-native/src/icons/Smiley';

import type { IconProps } from './iconProps';

/** A smiling face: pick an emoji. */
export function EmojisIcon({ size = 24, color }: IconProps) {
  return <Smiley color={color} size={size} weight="regular" />;
}
