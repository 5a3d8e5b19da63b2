import { encodeQueryText } from '@/core/texts/strings';
import { readText } from '@/navigation/readParams';
import type { RouteParams } from '@/navigation/routeNames';

/** The staff page that a route names, with its query. */
export function getAdminPagePath({ subpath, ...params }: RouteParams): string {
  const isPage = typeof subpath === 'string' && /^([/?]|$)/.test(subpath); // anyone can write it into a link
  const path = `/admin${isPage ? subpath : '/dashboard'}`;
  const pairs = Object.keys(params)
    .sort()
    .flatMap((name) => {
      const value = readText(params[name]);
      return value === null ? [] : [`${encodeQueryText(name)}=${encodeQueryText(value)}`];
    });
  return pairs.length > 0 ? `${path}${path.includes('?') ? '&' : '?'}${pairs.join('&')}` : path;
}
