import { PencilSimpleSlashIcon as PencilSimpleSlash } from 'phosphor-react-native/src/icons/PencilSimpleSlash';

import type { IconProps } from './iconProps';

/** Nobody else may change this. */
export function EditLockedIcon({ size = 24, color }: IconProps) {
  return <PencilSimpleSlash color={color} size={size} weight="regular" />;
}
