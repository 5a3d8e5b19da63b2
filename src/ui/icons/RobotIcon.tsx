/*
 * Phosphor's robot in outline, renamed on import because RobotIcon is exported here.
 */
import { RobotIcon as Robot } from 'phosphor-react-native/src/icons/Robot';

import type { IconProps } from './iconProps';

export function RobotIcon({ size = 24, color }: IconProps) {
  return <Robot color={color} size={size} weight="regular" />;
}
