import { FadersHorizontalIcon } from 'phosphor-react-native/src/icons/FadersHorizontal';

import type { IconProps } from './iconProps';

export function FilterAndSortIcon({ size = 24, color }: IconProps) {
  return <FadersHorizontalIcon color={color} size={size} weight="regular" />;
}
