import { pressBack } from './backButton.web';

let shownPath = '';

/** Keeps the address of the page at the current screen, so that a reload, or a copy of it, comes back to it. */
export function showPageAddress(path: string) {
  shownPath = path;
  if (isGuarded()) window.history.replaceState(GUARD, '', path);
  else guard();
}

/**
 * The app keeps its own history. One entry of the browser's stands in front of the page that was there before: leaving it
 * is the back button.
 */
const GUARD = { pelgra: 'guard' };

const isGuarded = () => (window.history.state as typeof GUARD | null)?.pelgra === GUARD.pelgra;
const guard = () => window.history.pushState(GUARD, '', shownPath);

window.addEventListener('popstate', () => {
  if (isGuarded()) return; // forward again
  if (pressBack()) guard();
  else window.history.back();
});
