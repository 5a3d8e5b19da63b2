import { isLoggedIn, type LoggedInSession, type Session } from '@/core/session/session';
import type { FlatParams, RouteRecord } from '@/navigation/routeNames';

/** Photo search; `source` says where it was opened. */
export function getWorkSearchRoute<Params extends FlatParams<Params>>(
  searchParams: Params,
  source: string,
): RouteRecord {
  return { routeName: 'works', params: { ...searchParams, source } };
}

export function canUsePhotoSearch(session: Session | null | undefined): session is LoggedInSession {
  return isLoggedIn(session);
}
