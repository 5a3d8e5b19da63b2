/*
 * Draws Phosphor's solid thumbs-up, the same weight as JobArchiveIcon's thumbs-down.
 */
import { ThumbsUpIcon } from 'phosphor-react-native/src/icons/ThumbsUp';

import type { IconProps } from './iconProps';

export function JobShortlistIcon({ size = 24, color }: IconProps) {
  return <ThumbsUpIcon color={color} size={size} weight="fill" />;
}
