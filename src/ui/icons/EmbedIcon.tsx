import { CodeIcon } from 'phosphor-react-native/src/icons/Code';

import type { IconProps } from './iconProps';

export function EmbedIcon({ size = 24, color }: IconProps) {
  return <CodeIcon color={color} size={size} weight="regular" />;
}
