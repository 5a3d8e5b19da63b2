import { ChatCircleDotsIcon } from 'phosphor-react-native/src/icons/ChatCircleDots';

import type { IconProps } from './iconProps';

export function InboxActiveIcon({ size = 24, color }: IconProps) {
  return <ChatCircleDotsIcon color={color} size={size} weight="fill" />;
}
