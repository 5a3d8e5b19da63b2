import { ArrowLeftIcon } from 'phosphor-react-native/src/icons/ArrowLeft';

import type { IconProps } from './iconProps';

export function BackIcon({ size = 24, color }: IconProps) {
  return <ArrowLeftIcon color={color} size={size} weight="regular" />;
}
