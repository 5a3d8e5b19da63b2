/*
 * Draws Phosphor's six-toothed gear in outline, 24 across unless a size is given.
 */
import { GearSixIcon } from 'phosphor-react-native/src/icons/GearSix';

import type { IconProps } from './iconProps';

export function SettingsOutlineIcon({ size = 24, color }: IconProps) {
  return <GearSixIcon color={color} size={size} weight="regular" />;
}
