/*
 * Draws Phosphor's briefcase in outline, 24 across unless a size is given.
 */
import { BriefcaseIcon } from 'phosphor-react-native/src/icons/Briefcase';

import type { IconProps } from './iconProps';

export function JobBoardIcon({ size = 24, color }: IconProps) {
  return <BriefcaseIcon color={color} size={size} weight="regular" />;
}
