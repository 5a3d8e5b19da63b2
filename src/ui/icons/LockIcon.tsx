/*
 * Draws Phosphor's simple padlock in regular weight and the caller's colour.
 */
import { LockSimpleIcon } from 'phosphor-react-native/src/icons/LockSimple';

import type { IconProps } from './iconProps';

export function LockIcon({ size = 24, color }: IconProps) {
  return <LockSimpleIcon color={color} size={size} weight="regular" />;
}
