import { useEffect } from 'react';

import { isProfileIncomplete } from '@/core/session/isProfileIncomplete';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { useIsFocused } from '@/navigation/focus';
import { useRouter } from '@/navigation/router';

/** Whoever left the app in the middle of the questions goes on with them, and need not log in again. */
export function useResumedSignup() {
  const session = useSession();
  const router = useRouter();
  const isUnfinished = isLoggedIn(session) && isProfileIncomplete(session.profile);
  const isDue = useIsFocused() && isUnfinished;

  useEffect(() => {
    if (isDue) router.navigate({ routeName: 'finish-profile' });
  }, [isDue, router]);
}
