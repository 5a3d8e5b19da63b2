import { UserCheckIcon } from 'phosphor-react-native/src/icons/UserCheck';

import type { IconProps } from './iconProps';

export function FollowedIcon({ size = 24, color }: IconProps) {
  return <UserCheckIcon color={color} size={size} weight="regular" />;
}
