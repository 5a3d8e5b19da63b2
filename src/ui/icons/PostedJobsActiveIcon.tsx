/*
 * Draws Phosphor's article filled in; PostedJobsIcon draws the same shape in outline.
 */
import { ArticleIcon } from 'phosphor-react-native/src/icons/Article';

import type { IconProps } from './iconProps';

export function PostedJobsActiveIcon({ size = 24, color }: IconProps) {
  return <ArticleIcon color={color} size={size} weight="fill" />;
}
