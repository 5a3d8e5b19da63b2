import { BriefcaseIcon } from 'phosphor-react-native/src/icons/Briefcase';

import type { IconProps } from './iconProps';

export function JobApplicationIcon({ size = 24, color }: IconProps) {
  return <BriefcaseIcon color={color} size={size} weight="fill" />;
}
