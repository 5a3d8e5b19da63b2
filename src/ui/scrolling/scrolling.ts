/** A list that glides on tells of it ten times a second. */
const REST = 500;

let scrolledAt = -Infinity;

export function noteScroll() {
  scrolledAt = Date.now();
}

/** Whether anything on the screen scrolls. On a phone that happens outside the app's own code, which looks idle. */
export const isScrolling = () => Date.now() - scrolledAt < REST;
