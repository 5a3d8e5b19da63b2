import { UserPlusIcon } from 'phosphor-react-native/src/icons/UserPlus';

import type { IconProps } from './iconProps';

export function FollowIcon({ size = 24, color }: IconProps) {
  return <UserPlusIcon color={color} size={size} weight="regular" />;
}
