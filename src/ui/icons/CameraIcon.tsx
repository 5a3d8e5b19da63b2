import { CameraIcon as Camera } from 'phosphor-react-native/src/icons/Camera';

import type { IconProps } from './iconProps';

export function CameraIcon({ size = 24, color }: IconProps) {
  return <Camera color={color} size={size} weight="regular" />;
}
