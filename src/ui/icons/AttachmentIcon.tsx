import { PaperclipIcon as Paperclip } from 'phosphor-react-native/src/icons/Paperclip';

import type { IconProps } from './iconProps';

export function AttachmentIcon({ size = 24, color }: IconProps) {
  return <Paperclip color={color} size={size} weight="regular" />;
}
