import { useWindowDimensions } from 'react-native';

import { MAX_FONT_SIZE_MULTIPLIER } from '@/ui/theme/Text';

/** The font's own, as a factor of its size. */
const DEFAULT_LINE_HEIGHT = 1.22;

interface FirstLine {
  readonly markSize: number;
  readonly textSize: number;
  /** A factor of the text's size. */
  readonly lineHeight?: number;
}

/** How far down a mark and its label begin, so that the mark stands beside the label's first line, however large. */
export function useFirstLine({ markSize, textSize, lineHeight = DEFAULT_LINE_HEIGHT }: FirstLine) {
  const { fontScale } = useWindowDimensions();
  const line = textSize * lineHeight * Math.min(fontScale, MAX_FONT_SIZE_MULTIPLIER);
  const difference = (line - markSize) / 2;
  return { markTop: Math.max(0, difference), labelTop: Math.max(0, -difference) };
}
