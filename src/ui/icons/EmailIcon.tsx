import { EnvelopeSimpleIcon } from 'phosphor-react-native/src/icons/EnvelopeSimple';

import type { IconProps } from './iconProps';

export function EmailIcon({ size = 24, color }: IconProps) {
  return <EnvelopeSimpleIcon color={color} size={size} weight="regular" />;
}
