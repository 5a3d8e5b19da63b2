import { WarningCircleIcon } from 'phosphor-react-native/src/icons/WarningCircle';

import type { IconProps } from './iconProps';

export function AttentionIcon({ size = 24, color }: IconProps) {
  return <WarningCircleIcon color={color} size={size} weight="regular" />;
}
