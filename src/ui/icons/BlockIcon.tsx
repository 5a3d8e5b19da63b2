import { ProhibitIcon } from 'phosphor-react-native/src/icons/Prohibit';

import type { IconProps } from './iconProps';

export function BlockIcon({ size = 24, color }: IconProps) {
  return <ProhibitIcon color={color} size={size} weight="regular" />;
}
