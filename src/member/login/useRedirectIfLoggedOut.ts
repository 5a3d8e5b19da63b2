import { isLoggedIn } from '@/core/session/session';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { useLatestRef } from '@/core/useLatestRef';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import { useRoutePath } from '@/navigation/useRouteParams';

interface RedirectParams {
  /** The control that was pressed. */
  readonly source: string;
  /** Where to come back to after the login; the current screen by default. */
  readonly target?: string | null;
}

/**
 * Gives a function that sends a visitor to the start screen, and says whether it did. It stays the same when the
 * screen's parameters change: a new one would redraw every view that got it.
 */
export function useRedirectIfLoggedOut(): (params: RedirectParams) => boolean {
  const session = useSessionOrNull();
  const pathRef = useLatestRef(useRoutePath({ fallback: '' }));

  return ({ source, target }) => {
    if (isLoggedIn(session)) return false;
    const query = new URLSearchParams({ source, target: target || pathRef.current }).toString();
    navigateToPath(`/start?${query}`);
    return true;
  };
}
