import { isLoggedIn, type LoggedInSession, type Session } from '@/core/session/session';

export function canUsePhotoSearch(session: Session | null | undefined): session is LoggedInSession {
  return isLoggedIn(session);
}
