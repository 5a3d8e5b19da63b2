import { DotsThreeIcon } from 'phosphor-react-native/src/icons/DotsThree';

import type { IconProps } from './iconProps';

/** Three dots: there is more to do here. */
export function MoreIcon({ size = 24, color }: IconProps) {
  return <DotsThreeIcon color={color} size={size} weight="bold" />;
}
