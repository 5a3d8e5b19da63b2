/** Long enough for a screen reader to notice; then the same words are news again. */
const SPOKEN_MS = 1000;
let region: HTMLElement | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Has a screen reader say news that stand elsewhere on the screen. */
export function announce(text: string) {
  if (!text) return;
  region ??= createRegion();
  region.textContent = text;
  clearTimeout(timer);
  timer = setTimeout(() => region?.replaceChildren(), SPOKEN_MS);
}

function createRegion(): HTMLElement {
  const host = document.createElement('div');
  host.style.cssText = 'position:fixed;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
  const element = document.createElement('div');
  element.setAttribute('aria-live', 'polite');
  // Shut away: whoever looks for the words in the page finds them once.
  host.attachShadow({ mode: 'closed' }).append(element);
  document.body.append(host);
  return element;
}

/** How long something that can be pressed stays for a member who needs more time than others, in milliseconds. */
export const getTimeToAct = async (usual: number): Promise<number> => usual;

/** For a view with the role "alert": browsers say it by themselves. */
export function useAlertText(_text: string) {}
