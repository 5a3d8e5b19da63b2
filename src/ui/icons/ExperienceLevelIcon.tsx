import { MedalIcon } from 'phosphor-react-native/src/icons/Medal';

import type { IconProps } from './iconProps';

export function ExperienceLevelIcon({ size = 24, color }: IconProps) {
  return <MedalIcon color={color} size={size} weight="regular" />;
}
