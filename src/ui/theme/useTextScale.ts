import { useWindowDimensions } from 'react-native';

import { MAX_FONT_SIZE_MULTIPLIER } from './Text';

/** How much larger than drawn the phone's setting makes texts; for boxes that must grow with them. */
export function useTextScale(): number {
  return Math.min(useWindowDimensions().fontScale, MAX_FONT_SIZE_MULTIPLIER);
}
