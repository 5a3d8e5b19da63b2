import { PencilSimpleIcon } from 'phosphor-react-native/src/icons/PencilSimple';

import type { IconProps } from './iconProps';

/** A pencil: this can be changed. */
export function EditIcon({ size = 24, color }: IconProps) {
  return <PencilSimpleIcon color={color} size={size} weight="regular" />;
}
