import { ChatCircleIcon } from 'phosphor-react-native/src/icons/ChatCircle';

import type { IconProps } from './iconProps';

export function CommentFilledIcon({ size = 24, color }: IconProps) {
  return <ChatCircleIcon color={color} size={size} weight="fill" />;
}
