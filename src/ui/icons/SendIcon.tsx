/*
 * Draws Phosphor's right-pointing paper plane filled in, 24 across by default.
 */
import { PaperPlaneRightIcon } from 'phosphor-react-native/src/icons/PaperPlaneRight';

import type { IconProps } from './iconProps';

export function SendIcon({ size = 24, color }: IconProps) {
  return <PaperPlaneRightIcon color={color} size={size} weight="fill" />;
}
