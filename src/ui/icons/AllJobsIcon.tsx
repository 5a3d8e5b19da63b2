import { SquaresFourIcon } from 'phosphor-react-native/src/icons/SquaresFour';

import type { IconProps } from './iconProps';

export function AllJobsIcon({ size = 24, color }: IconProps) {
  return <SquaresFourIcon color={color} size={size} weight="regular" />;
}
