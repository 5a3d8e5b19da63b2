/*
 * Phosphor's phone is imported as Drawing, because this component exports the name PhoneIcon.
 */
import { PhoneIcon as Drawing } from 'phosphor-react-native/src/icons/Phone';

import type { IconProps } from './iconProps';

export function PhoneIcon({ size = 24, color }: IconProps) {
  return <Drawing color={color} size={size} weight="regular" />;
}
