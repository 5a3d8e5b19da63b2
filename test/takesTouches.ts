/** Whether a finger reaches a view: neither it nor what it stands in is off, or rests. */
export function takesTouches(view: Element | null): boolean {
  for (let one = view; one; one = one.parentElement) {
    if (one.matches('[disabled], [aria-disabled="true"]')) return false;
    if (getComputedStyle(one).pointerEvents === 'none') return false;
  }
  return true;
}
