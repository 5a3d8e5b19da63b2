import { ShieldIcon as Shield } from 'phosphor-react-native/src/icons/Shield';

import type { IconProps } from './iconProps';

/** Tools for those who look after what members post. */
export function ModeratorIcon({ size = 24, color }: IconProps) {
  return <Shield color={color} size={size} weight="fill" />;
}
