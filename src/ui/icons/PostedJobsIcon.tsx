/*
 * Draws Phosphor's article in outline, the unfilled twin of PostedJobsActiveIcon.
 */
import { ArticleIcon } from 'phosphor-react-native/src/icons/Article';

import type { IconProps } from './iconProps';

export function PostedJobsIcon({ size = 24, color }: IconProps) {
  return <ArticleIcon color={color} size={size} weight="regular" />;
}
