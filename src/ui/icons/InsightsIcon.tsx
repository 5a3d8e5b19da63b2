import { ChartLineUpIcon } from 'phosphor-react-native/src/icons/ChartLineUp';

import type { IconProps } from './iconProps';

export function InsightsIcon({ size = 24, color }: IconProps) {
  return <ChartLineUpIcon color={color} size={size} weight="regular" />;
}
