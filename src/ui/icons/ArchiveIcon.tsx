import { ArchiveIcon as Archive } from 'phosphor-react-native/src/icons/Archive';

import type { IconProps } from './iconProps';

export function ArchiveIcon({ size = 24, color }: IconProps) {
  return <Archive color={color} size={size} weight="regular" />;
}
