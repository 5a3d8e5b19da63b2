import { createContext, use } from 'react';

import { CurrentSessionContext, SessionContext } from '@/core/session/SessionProvider';

import { isForSome, mayOpen, type Target } from './mayOpen';

/** The routes of the screens in use where they are not a member's: a visitor has few. */
export const VisitorRoutes = createContext<readonly string[] | null>(null);

/** The same for the viewer. Without a route there is nothing to refuse. */
export function useMayOpen(target: Target | null): boolean {
  const visitorRoutes = use(VisitorRoutes);
  if (!target || target.routeName === 'root') return true;
  if (visitorRoutes && !visitorRoutes.includes(target.routeName)) return false;
  // Most links lead to what is everybody's: they need not hear of each new session.
  if (!isForSome(target)) return true;
  const session = use(CurrentSessionContext);
  return mayOpen(
    target,
    session === undefined ? (use(SessionContext)?.sessionRequest.data ?? null) : session,
  );
}
