/*
 * Draws Phosphor's magnifying glass in regular weight, lighter than the bold one in SearchIcon.
 */
import { MagnifyingGlassIcon } from 'phosphor-react-native/src/icons/MagnifyingGlass';

import type { IconProps } from './iconProps';

export function SearchIcon2({ size = 24, color }: IconProps) {
  return <MagnifyingGlassIcon color={color} size={size} weight="regular" />;
}
