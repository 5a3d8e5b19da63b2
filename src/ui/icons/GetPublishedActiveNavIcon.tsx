import { BookOpenIcon } from 'phosphor-react-native/src/icons/BookOpen';

import type { IconProps } from './iconProps';

export function GetPublishedActiveNavIcon({ size = 24, color }: IconProps) {
  return <BookOpenIcon color={color} size={size} weight="fill" />;
}
