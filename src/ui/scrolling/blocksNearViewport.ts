interface Blocks {
  readonly count: number;
  /** What is known of their heights, by index. */
  readonly heights: ReadonlyMap<number, number>;
  /** The height of those that were never drawn. */
  readonly usualHeight: number;
}

export interface BlocksNear {
  readonly first: number;
  /** The first one after them. */
  readonly end: number;
  /** How much room the others take, above and below. */
  readonly roomBefore: number;
  readonly roomAfter: number;
}

/** The blocks that lie at least partly between two heights of their list. */
export function getBlocksBetween(
  { count, heights, usualHeight }: Blocks,
  { top, bottom }: { readonly top: number; readonly bottom: number },
): BlocksNear {
  let [first, end] = [0, 0];
  let [roomBefore, roomAfter] = [0, 0];
  let blockTop = 0;
  for (let index = 0; index < count; index += 1) {
    const height = heights.get(index) ?? usualHeight;
    const blockBottom = blockTop + height;
    if (blockBottom < top) {
      first = index + 1;
      roomBefore = blockBottom;
    } else if (blockTop > bottom) roomAfter += height;
    else end = index + 1;
    blockTop = blockBottom;
  }
  return { first, end: Math.max(first, end), roomBefore, roomAfter };
}
