import { ChatCircleIcon as ChatCircle } from 'phosphor-react-native/src/icons/ChatCircle';

import type { IconProps } from './iconProps';

export function CommentOutlineIcon({ size = 24, color }: IconProps) {
  return <ChatCircle color={color} size={size} weight="regular" />;
}
