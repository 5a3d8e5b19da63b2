/*
 * Draws Phosphor's coat hanger in regular weight, with the caller's size and colour.
 */
import { CoatHangerIcon } from 'phosphor-react-native/src/icons/CoatHanger';

import type { IconProps } from './iconProps';

export function WardrobeIcon({ size = 24, color }: IconProps) {
  return <CoatHangerIcon color={color} size={size} weight="regular" />;
}
