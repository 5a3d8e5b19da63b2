import { createElement, useEffect } from 'react';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { signUpScreens } from '@/features/sign-up/screens';
import { normalizeLoginTargetPath } from '@/member/login/loginTarget';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import { getStartRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { ScreenTheme } from '@/ui/theme/themes';

import { WaitingScreen } from './WaitingScreen';

/** Where every link to a login or signup arrives; it leads on at once. */
export function StartLinkScreen() {
  const params = useRouteParams();
  const isMember = isLoggedIn(useSession());
  const router = useRouter();
  const { invite, target } = params;
  const path = typeof target === 'string' ? normalizeLoginTargetPath(target) : '/';
  // The start screen knows what an invite means to a member.
  const StartScreen = isMember && invite ? signUpScreens.StartScreen() : null;
  const staysHere = Boolean(StartScreen);

  useEffect(() => {
    if (staysHere) return;
    // Somebody on the way in has no screens yet but those of a visitor.
    if (!isMember || !openTarget(path)) router.replace(getStartRoute(params));
  }, [isMember, path, staysHere, params, router]);

  if (StartScreen) return createElement(StartScreen);

  return (
    <ScreenTheme navType="onboarding" type="dark">
      <WaitingScreen />
    </ScreenTheme>
  );
}

/** Opens the page that the member came for, or the first one, with nothing behind it that led here. */
function openTarget(path: string): boolean {
  const options = { replace: true, reset: true };
  return navigateToPath(path, options) || navigateToPath('/', options);
}
