import { AsteriskIcon as Asterisk } from 'phosphor-react-native/src/icons/Asterisk';

import type { IconProps } from './iconProps';

export function AsteriskIcon({ size = 24, color }: IconProps) {
  return <Asterisk color={color} size={size} weight="bold" />;
}
