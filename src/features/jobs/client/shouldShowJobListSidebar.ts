const SMALLEST_WIDTH = 1100;

/** Whether a window has room for a list beside what is opened from it. */
export function shouldShowJobListSidebar(width: number): boolean {
  return width >= SMALLEST_WIDTH;
}
