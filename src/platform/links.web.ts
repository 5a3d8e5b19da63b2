import { isOutsideAddress } from './outsideAddress';

export const appSchemePrefix = 'pelgra://';

const ADDRESS_EVENT = 'pelgra:address';

declare global {
  /** What the app opened outside itself, for the browser tests. */
  var pelgraOpenedAddresses: string[] | undefined;
}

/** The page's own path is the link that started the app; a plain "/" is no link. */
export async function getLaunchAddress(): Promise<string | null> {
  const { pathname, search } = window.location;
  const path = pathname + search;
  return path === '/' ? null : appSchemePrefix + path;
}

/** The address of a browser's page always says where the member wants to be. */
export async function isNewLaunch(cause: string | null): Promise<boolean> {
  return cause !== null;
}

export async function forgetLaunch(): Promise<void> {}

/** Links arrive as a window event whose detail is the address. */
export function onAddress(listener: (url: string) => void): () => void {
  const handle = (event: Event) => listener(String((event as CustomEvent<unknown>).detail));
  window.addEventListener(ADDRESS_EVENT, handle);
  return () => window.removeEventListener(ADDRESS_EVENT, handle);
}

export async function openAddress(url: string): Promise<void> {
  if (!isOutsideAddress(url)) return;
  (globalThis.pelgraOpenedAddresses ??= []).push(url);
  window.open(url.trim(), '_blank', 'noopener');
}
