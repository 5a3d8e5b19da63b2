import { encodeQueryText } from '@/core/texts/strings';
import { readWebPath } from '@/navigation/paths/readWebPath';
import { readText } from '@/navigation/readParams';
import type { RouteParams } from '@/navigation/routeNames';

/** The staff page that a route names, with its query. */
export function getAdminPagePath({ subpath, ...params }: RouteParams): string {
  const path = readSubpath(subpath) ?? '/admin/dashboard';
  const pairs = Object.keys(params)
    .sort()
    .flatMap((name) => {
      const value = readText(params[name]);
      return value === null ? [] : [`${encodeQueryText(name)}=${encodeQueryText(value)}`];
    });
  return pairs.length > 0 ? `${path}${path.includes('?') ? '&' : '?'}${pairs.join('&')}` : path;
}

/** Anyone can write it into a link: one that leaves the staff's pages names none. */
function readSubpath(subpath: unknown): string | null {
  if (typeof subpath !== 'string') return null;
  const url = readWebPath(`/admin${/^([/?]|$)/.test(subpath) ? '' : '/'}${subpath}`);
  return url && /^\/admin(\/|$)/.test(url.pathname) ? url.pathname + url.search : null;
}
