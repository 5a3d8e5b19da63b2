/*
 * Draws Phosphor's bar chart in regular weight, 24 across unless told otherwise.
 */
import { ChartBarIcon } from 'phosphor-react-native/src/icons/ChartBar';

import type { IconProps } from './iconProps';

export function PublisherDashboardIcon({ size = 24, color }: IconProps) {
  return <ChartBarIcon color={color} size={size} weight="regular" />;
}
