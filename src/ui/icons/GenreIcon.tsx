import { TagIcon } from 'phosphor-react-native/src/icons/Tag';

import type { IconProps } from './iconProps';

export function GenreIcon({ size = 24, color }: IconProps) {
  return <TagIcon color={color} size={size} weight="regular" />;
}
