import { MagnifyingGlassIcon } from 'phosphor-react-native/src/icons/MagnifyingGlass';

import type { IconProps } from './iconProps';

/** The heavier magnifier, for small sizes. */
export function SearchIcon({ size = 24, color }: IconProps) {
  return <MagnifyingGlassIcon color={color} size={size} weight="bold" />;
}
