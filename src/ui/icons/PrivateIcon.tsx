import { LockKeyIcon as LockKey } from 'phosphor-react-native/src/icons/LockKey';

import type { IconProps } from './iconProps';

/** Only those who took part see this. */
export function PrivateIcon({ size = 24, color }: IconProps) {
  return <LockKey color={color} size={size} weight="regular" />;
}
