/*
 * Draws Phosphor's simple upload arrow in bold, 24 across unless a size is given.
 */
import { UploadSimpleIcon as UploadSimple } from 'phosphor-react-native/src/icons/UploadSimple';

import type { IconProps } from './iconProps';

export function UploadIcon({ size = 24, color }: IconProps) {
  return <UploadSimple color={color} size={size} weight="bold" />;
}
