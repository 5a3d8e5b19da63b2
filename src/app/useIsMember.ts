import { isLoggedIn } from '@/core/session/session';
import { useSessionContext } from '@/core/session/SessionProvider';

/** Whether the app shows a member's screens. Someone whose profile is not finished still has a visitor's. */
export function useIsMember(): boolean {
  const { sessionRequest, onboardingStatus } = useSessionContext();
  return isLoggedIn(sessionRequest.data) && onboardingStatus === 'complete';
}
