const listeners: (() => boolean)[] = [];
/** Text fields keep the keys typed in them from the page. */
const capture = true;

function handleKey(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return;
  if (pressBack()) event.preventDefault();
}

/** Asks the listeners, the last one first. Says whether one of them handled the press. */
export function pressBack(): boolean {
  return listeners.toReversed().some((listener) => listener());
}

/** The Escape key goes back. */
export function onBackPress(listener: () => boolean): () => void {
  const own = () => listener();
  if (listeners.length === 0) window.addEventListener('keydown', handleKey, capture);
  listeners.push(own);
  return () => {
    const index = listeners.indexOf(own);
    if (index >= 0) listeners.splice(index, 1);
    if (listeners.length === 0) window.removeEventListener('keydown', handleKey, capture);
  };
}
