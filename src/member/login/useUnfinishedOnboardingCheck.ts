import { useEffect, useRef } from 'react';

import { isProfileIncomplete } from '@/core/session/isProfileIncomplete';
import { isLoggedIn } from '@/core/session/session';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { isProfileConvertedFromOrg } from '@/domain/profile/profileRules';
import { useIsFocused } from '@/navigation/focus';
import { useRouter } from '@/navigation/router';
import { useRouteParams, useRoutePath } from '@/navigation/useRouteParams';

import { useSessionLogout } from './logout';

/** Guards a main screen: members whose profile lacks the basics finish it first. It acts once. */
export function useUnfinishedOnboardingCheck(
  { enabled }: { readonly enabled?: boolean } = { enabled: true },
) {
  const session = useSessionOrNull();
  const logOut = useSessionLogout({ confirm: false });
  const router = useRouter();
  const { target } = useRouteParams();
  const path = useRoutePath();
  const hasActed = useRef(false);

  const isShown = useIsFocused(); // a screen that lies under others would replace the one in front
  const isIncomplete = isLoggedIn(session) && isProfileIncomplete(session.profile);
  const isConverted = isLoggedIn(session) && isProfileConvertedFromOrg(session);

  useEffect(() => {
    if (!enabled || !isShown || hasActed.current || !(isIncomplete || isConverted)) return;
    hasActed.current = true;
    if (isIncomplete) void logOut();
    else router.replace({ routeName: 'converted-org-setup' });
    // `logOut` and `router` do the same whenever they are made.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [enabled, isShown, isIncomplete, isConverted, target, path]);
}
