/** Called when a drag ends, so that letting go presses nothing. A phone tells the two apart by itself. */
export function ignoreDragClick() {}
