/** How far down the details can be pushed, so that their edge stays in reach. */
export function getWorksMaxScrollHeight(containerHeight: number, workCount: number): number {
  return workCount > 0 ? containerHeight * 0.85 : 100;
}

/** How far the details are pulled up over the works at first. */
export function getWorksDefaultScrollHeight(containerHeight: number, workCount: number): number {
  if (workCount === 0) return 0;
  return Math.max(containerHeight * 0.85 * 0.4, containerHeight > 800 ? 550 : 350);
}
