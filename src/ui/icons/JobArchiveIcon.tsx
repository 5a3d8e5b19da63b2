/*
 * Draws Phosphor's solid thumbs-down in the caller's colour, 24 across by default.
 */
import { ThumbsDownIcon } from 'phosphor-react-native/src/icons/ThumbsDown';

import type { IconProps } from './iconProps';

export function JobArchiveIcon({ size = 24, color }: IconProps) {
  return <ThumbsDownIcon color={color} size={size} weight="fill" />;
}
