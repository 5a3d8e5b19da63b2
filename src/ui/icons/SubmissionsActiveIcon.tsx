/*
 * Draws Phosphor's tilted paper plane filled in, where SendIcon's plane points straight right.
 */
import { PaperPlaneTiltIcon } from 'phosphor-react-native/src/icons/PaperPlaneTilt';

import type { IconProps } from './iconProps';

export function SubmissionsActiveIcon({ size = 24, color }: IconProps) {
  return <PaperPlaneTiltIcon color={color} size={size} weight="fill" />;
}
