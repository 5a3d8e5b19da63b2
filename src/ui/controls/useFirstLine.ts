import { useTextScale } from '@/ui/theme/useTextScale';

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
  const line = textSize * lineHeight * useTextScale();
  const difference = (line - markSize) / 2;
  return { markTop: Math.max(0, difference), labelTop: Math.max(0, -difference) };
}
