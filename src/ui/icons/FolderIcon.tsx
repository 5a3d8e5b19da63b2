import { FolderIcon as Folder } from 'phosphor-react-native/src/icons/Folder';

import type { IconProps } from './iconProps';

export function FolderIcon({ size = 24, color }: IconProps) {
  return <Folder color={color} size={size} weight="regular" />;
}
