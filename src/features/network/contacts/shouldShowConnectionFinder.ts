import { isLoggedIn, type Session } from '@/core/session/session';
import { RejectedLevel } from '@/core/vocabulary/enums';

/** Whether a member is offered to look for people they know. */
export function shouldShowConnectionFinder(session: Session): boolean {
  return isLoggedIn(session) && session.profile.securityLevel !== RejectedLevel;
}
