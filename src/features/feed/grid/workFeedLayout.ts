import { InvariantError } from '@/core/errors';
import type { Work } from '@/domain/works/work';

/** Where one work stands in the grid, from the grid's top left corner. */
export interface WorkWithLayout {
  readonly work: Work;
  /** Its place in the list. */
  readonly index: number;
  readonly column: number;
  readonly left: number;
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
  readonly width: number;
  readonly height: number;
}

export interface WorkFeedLayout {
  readonly worksWithLayout: readonly WorkWithLayout[];
  readonly totalHeight: number;
}

const MAX_COLUMNS = 10;
const WIDE_CONTAINER = 1200;

export function getNumCols({
  containerWidth,
  minCols,
}: {
  readonly containerWidth: number;
  readonly minCols: number;
}): number {
  const columnWidth = containerWidth > WIDE_CONTAINER ? 300 : 280;
  return Math.max(minCols, Math.min(MAX_COLUMNS, Math.floor(containerWidth / columnWidth)));
}

/** The place of the smallest value; of equals, the first. */
export function minIndex(values: readonly number[]): number {
  if (values.length === 0) throw new Error('minIndex: input array cannot be empty');
  let smallest = 0;
  for (let index = 1; index < values.length; index += 1) {
    if (values[index]! < values[smallest]!) smallest = index;
  }
  return smallest;
}

interface LayoutParams {
  readonly works: readonly Work[] | null | undefined;
  readonly numCols: number;
  readonly containerWidth: number;
  readonly gap?: number;
  readonly workHeaderHeight?: number;
  readonly workFooterHeight?: number;
}

/**
 * Puts each work into the column that is shortest so far. Works that stand where they stood in the layout before keep
 * their records, so that their tiles are not drawn again.
 */
export function getWorksWithLayout(
  { works, numCols, containerWidth, gap = 0, workHeaderHeight = 0, workFooterHeight = 0 }: LayoutParams,
  before: readonly WorkWithLayout[] = [],
): WorkFeedLayout {
  const width = (containerWidth - (numCols - 1) * gap) / numCols;
  const columnHeights = Array.from({ length: numCols }, () => 0);
  let totalHeight = 0;

  const worksWithLayout = (works ?? []).map((work, index) => {
    const column = minIndex(columnHeights);
    const top = columnHeights[column]! + workHeaderHeight;
    const height = width * getHeightRatio(work);
    const bottom = top + height;
    columnHeights[column] = bottom + gap + workFooterHeight;
    totalHeight = Math.max(totalHeight, bottom);

    const last = before[index];
    if (
      last?.work === work &&
      last.column === column &&
      last.top === top &&
      last.width === width &&
      last.height === height
    ) {
      return last;
    }
    const left = column * (width + gap);
    return { work, index, column, left, top, right: left + width, bottom, width, height };
  });
  return { worksWithLayout, totalHeight };
}

/** A work whose size is unknown is a square: it must not push away all that follow. */
function getHeightRatio({ width, height }: Work): number {
  const ratio = height / width;
  return ratio > 0 && Number.isFinite(ratio) ? ratio : 1;
}

interface WindowParams {
  readonly worksWithLayout: readonly WorkWithLayout[];
  /** The height of the visible part. */
  readonly containerHeight: number;
  /** Where the grid begins in the scrolled content; null until it is known. */
  readonly containerTop: number | null;
  /** How far beyond the visible part works are drawn. */
  readonly renderThreshold: number;
  readonly scrollTop: number;
}

/** The first and the last work to draw. Tops never decrease along the list, so a few looks find them among thousands. */
export function getMinMaxRenderIndexes(params: WindowParams): readonly [min: number, max: number] {
  const { worksWithLayout, containerHeight, containerTop, renderThreshold } = params;
  if (containerTop === null) throw new InvariantError('Missing containerTop');
  if (worksWithLayout.length === 0) throw new InvariantError('Missing worksWithLayout');

  const scrollTop = Math.max(0, params.scrollTop) - containerTop;
  const bandTop = scrollTop - renderThreshold;
  const bandBottom = scrollTop + containerHeight + renderThreshold;
  const below = findFirstBelow(worksWithLayout, bandBottom);
  const min = findFirstReaching(worksWithLayout, bandTop);
  if (min >= below) return [0, 0];
  return [min, Math.min(below, worksWithLayout.length - 1)];
}

export function getWorksToRender(params: WindowParams): {
  readonly worksToRender: readonly WorkWithLayout[];
} {
  const { worksWithLayout, containerTop } = params;
  if (worksWithLayout.length === 0 || containerTop === null) return { worksToRender: [] };
  const [min, max] = getMinMaxRenderIndexes(params);
  return { worksToRender: worksWithLayout.slice(min, max + 1) };
}

/** The first work that begins below a line. */
function findFirstBelow(records: readonly WorkWithLayout[], line: number): number {
  let low = 0;
  let high = records.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (records[middle]!.top > line) high = middle;
    else low = middle + 1;
  }
  return low;
}

/** The first work that ends below a line. Those that begin above it are the last ones of their columns up there. */
function findFirstReaching(records: readonly WorkWithLayout[], line: number): number {
  let first = findFirstBelow(records, line);
  let columnCount = 0;
  while (records[columnCount]?.column === columnCount) columnCount += 1; // the top row holds one work of each
  const seen = new Set<number>();
  for (let index = first - 1; index >= 0 && seen.size < columnCount; index -= 1) {
    const { column, bottom } = records[index]!;
    if (!seen.has(column) && bottom > line) first = index;
    seen.add(column);
  }
  return first;
}
