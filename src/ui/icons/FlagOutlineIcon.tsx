import { FlagIcon as Flag } from 'phosphor-react-native/src/icons/Flag';

import type { IconProps } from './iconProps';

export function FlagOutlineIcon({ size = 24, color }: IconProps) {
  return <Flag color={color} size={size} weight="regular" />;
}
