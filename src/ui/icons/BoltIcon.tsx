import { LightningIcon } from 'phosphor-react-native/src/icons/Lightning';

import type { IconProps } from './iconProps';

export function BoltIcon({ size = 24, color }: IconProps) {
  return <LightningIcon color={color} size={size} weight="regular" />;
}
