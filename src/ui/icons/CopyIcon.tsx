import { CopyIcon as Copy } from 'phosphor-react-native/src/icons/Copy';

import type { IconProps } from './iconProps';

export function CopyIcon({ size = 24, color }: IconProps) {
  return <Copy color={color} size={size} weight="regular" />;
}
