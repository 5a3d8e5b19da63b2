import { useWindowDimensions } from 'react-native';

import { MAX_FONT_SIZE_MULTIPLIER } from './Text';

const LARGE_TEXT = 1.1;

/** How much larger than drawn the phone's setting makes texts; for boxes that must grow with them. */
export function useTextScale(): number {
  return Math.min(useWindowDimensions().fontScale, MAX_FONT_SIZE_MULTIPLIER);
}

/** Whether texts are so large that what stands side by side needs lines of its own. */
export function useHasLargeText(): boolean {
  return useTextScale() > LARGE_TEXT;
}
