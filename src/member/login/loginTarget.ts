import { config } from '@/core/settings/config';
import { isValidProfileSlug } from '@/domain/profile/profileSlug';

export const DEFAULT_LOGGED_IN_PATH = '/';

/** Pages that would lead straight back to the login. */
const REFUSED_STARTS = ['/home', '/start', '/signup', '/login', '/logout', '/menu'];

/** The path to open after a login, from the page or address that the member wanted. */
export function normalizeLoginTargetPath(target: string): string {
  if (!target) return DEFAULT_LOGGED_IN_PATH;

  const isAddress = /https?:/.test(target);
  const address = isAddress || target.startsWith('/') ? target : `/${target}`;
  let url: URL;
  try {
    url = isAddress ? new URL(address) : new URL(address, config.appUrl);
  } catch {
    console.log(`Invalid target: ${address}`);
    return DEFAULT_LOGGED_IN_PATH;
  }

  // To the next reader, two slashes at the start would name another host.
  const pathname = url.pathname.replace(/^\/+/, '/');
  const isRefused = REFUSED_STARTS.some((start) => pathname.startsWith(start));
  const path = isRefused ? DEFAULT_LOGGED_IN_PATH : pathname || DEFAULT_LOGGED_IN_PATH;
  const query = url.searchParams.toString();
  return query ? `${path}?${query}` : path;
}

/** The profile that a target shows, on whatever host, or null when it shows something else. */
export function getProfileSlugFromTarget(target: string): string | null {
  try {
    const { pathname } = new URL(target, config.appUrl);
    const slug = decodeURIComponent(pathname.split('/')[1] ?? '');
    return isValidProfileSlug(slug) ? slug : null;
  } catch {
    return null;
  }
}
