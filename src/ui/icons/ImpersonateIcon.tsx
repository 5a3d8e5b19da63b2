import { UserSwitchIcon } from 'phosphor-react-native/src/icons/UserSwitch';

import type { IconProps } from './iconProps';

export function ImpersonateIcon({ size = 24, color }: IconProps) {
  return <UserSwitchIcon color={color} size={size} weight="regular" />;
}
