import { useEffect, useEffectEvent } from 'react';

import { isLoggedIn, type LoggedInSession } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { getStartRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';

interface StartParams {
  /** What led to the screen. */
  readonly source?: string;
  /** Where the visitor comes back to once they are logged in. */
  readonly target: string | null;
}

/** The session, on a screen for members only. Null while a visitor is led to the start screen in its place. */
export function useMemberSession(start: StartParams): LoggedInSession | null {
  const session = useSession();
  const router = useRouter();
  const isMember = isLoggedIn(session);
  const leaveForStart = useEffectEvent(() => router.replace(getStartRoute({ ...start })));
  useEffect(() => {
    if (!isMember) leaveForStart();
  }, [isMember]);
  return isMember ? session : null;
}
