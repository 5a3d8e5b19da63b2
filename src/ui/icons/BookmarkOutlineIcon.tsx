import { BookmarkSimpleIcon } from 'phosphor-react-native/src/icons/BookmarkSimple';

import type { IconProps } from './iconProps';

export function BookmarkOutlineIcon({ size = 24, color }: IconProps) {
  return <BookmarkSimpleIcon color={color} size={size} weight="regular" />;
}
