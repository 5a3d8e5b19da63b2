import { MODEL_DIGITAL_ASPECT_RATIO } from '@/domain/measurements/modelDigitals';
import type { ProfileModelDigital } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';

/** One tile of a row. */
export interface WorkFeedHorizontalEntry {
  readonly item: { readonly work: Work } | { readonly digitals: readonly ProfileModelDigital[] };
  readonly width: number;
  readonly height: number;
  /** From the start of the first tile. */
  readonly offset: number;
}

interface RowParams {
  readonly works: readonly Work[] | null | undefined;
  /** A model's digitals share the first tile. */
  readonly digitals: readonly ProfileModelDigital[];
  /** Without it, each work is as wide as its picture asks for. */
  readonly workWidth?: number;
  readonly workHeight: number;
  readonly workMarginRight: number;
  readonly workLimit?: number;
}

const DIGITALS_END = 10;

export function getWorkRowEntries(params: RowParams): WorkFeedHorizontalEntry[] {
  const { works, digitals, workWidth, workHeight: height, workMarginRight, workLimit = Infinity } = params;
  if (!works) return [];

  const entries: WorkFeedHorizontalEntry[] = [];
  let offset = 0;
  const add = (item: WorkFeedHorizontalEntry['item'], width: number) => {
    entries.push({ item, width, height, offset });
    offset += width + workMarginRight;
  };

  if (digitals.length > 0) {
    add({ digitals }, (workWidth ?? height * MODEL_DIGITAL_ASPECT_RATIO) * digitals.length + DIGITALS_END);
  }
  for (const work of works) {
    if (entries.length >= workLimit) break;
    add({ work }, workWidth ?? height * getWidthRatio(work));
  }
  return entries;
}

/** A work whose size is unknown is a square: it must not push away all that follow. */
export function getWidthRatio({ width, height }: Pick<Work, 'width' | 'height'>): number {
  const ratio = width / height;
  return ratio > 0 && Number.isFinite(ratio) ? ratio : 1;
}

/** The tiles to draw while a part of the row shows: those in sight, and one more at each side. */
export function getTilesInSight(
  entries: readonly WorkFeedHorizontalEntry[],
  { left, width }: { readonly left: number; readonly width: number },
): { readonly first: number; readonly end: number } {
  const firstSeen = entries.findIndex((entry) => entry.offset + entry.width > left);
  const firstBeyond = entries.findIndex(({ offset }) => offset >= left + width);
  return {
    first: Math.max(0, (firstSeen < 0 ? entries.length : firstSeen) - 1),
    end: firstBeyond < 0 ? entries.length : firstBeyond + 1,
  };
}
