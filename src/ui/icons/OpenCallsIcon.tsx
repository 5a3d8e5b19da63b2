/*
 * Draws Phosphor's newspaper in regular weight, 24 across unless a size is given.
 */
import { NewspaperIcon } from 'phosphor-react-native/src/icons/Newspaper';

import type { IconProps } from './iconProps';

export function OpenCallsIcon({ size = 24, color }: IconProps) {
  return <NewspaperIcon color={color} size={size} weight="regular" />;
}
