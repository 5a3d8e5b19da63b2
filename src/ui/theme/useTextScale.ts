import { useWindowDimensions } from 'react-native';

import { MAX_FONT_SIZE_MULTIPLIER } from './Text';

const LARGE_TEXT = 1.1;
/** A window so wide, counted in letters of the usual size, holds a name and a button side by side. */
const ROOMY_WIDTH = 250;
const NARROW_WIDTH = 350;

/**
 * How much larger than drawn the phone's setting makes texts; for boxes that must grow with them, or up to `most` where
 * something else needs room beside them.
 */
export function useTextScale(most = MAX_FONT_SIZE_MULTIPLIER): number {
  return Math.min(useWindowDimensions().fontScale, most);
}

/** Whether texts are so large that what stands side by side needs lines of its own. */
export function useHasLargeText(from = LARGE_TEXT): boolean {
  return useTextScale() > from;
}

/** Whether a name and what can be done about it need lines of their own: large letters, the more so on a narrow phone. */
export function useIsCramped(): boolean {
  return useWindowDimensions().width / useTextScale() < ROOMY_WIDTH;
}

/** The smallest phones, where less stands side by side. */
export function useIsNarrow(): boolean {
  return useWindowDimensions().width < NARROW_WIDTH;
}

/** Whether little stands side by side: large letters, or one of the smallest phones. */
export function useIsTight(largeFrom?: number): boolean {
  const hasLargeText = useHasLargeText(largeFrom);
  return useIsNarrow() || hasLargeText;
}
