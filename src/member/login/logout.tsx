import { useEffect, useEffectEvent, useRef } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { isUnauthenticated } from '@/core/api/ApiError';
import { useApiClient } from '@/core/AppContext';
import { getNotificationPermission, getNotificationToken } from '@/core/push/pushNotifications';
import { leaveInAppNotifications } from '@/core/push/realtime';
import { EVERYTHING, settled } from '@/core/requests/changes';
import { waitAtMost } from '@/core/requests/waitAtMost';
import { signOutGoogleUser } from '@/core/session/googleAuth';
import { rememberLastLogin } from '@/core/session/rememberLastLogin';
import { isLoggedIn } from '@/core/session/session';
import { sessionLogoutRef } from '@/core/session/sessionLogoutRef';
import { useSessionActions, useSessionOrNull } from '@/core/session/SessionProvider';
import { clearSavedAppState } from '@/core/storage/savedAppState';
import { dropAllUnsentOf } from '@/core/storage/unsent';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { reportError, Sentry } from '@/core/tracking/reportError';
import { clearTrackingSession } from '@/core/tracking/trackingSession';
import { useLatestRef } from '@/core/useLatestRef';
import { useClearNotificationState } from '@/member/news/NotificationProvider';
import { navigationRef } from '@/navigation/navigationRefs';
import { dropAlertDialogs, showAlertDialog, showConfirmDialog } from '@/ui/dialogs/alertDialogs';

const RESET_DELAY_MS = 100;

interface RunningLogout {
  readonly end: Promise<void>;
  /** Whether the login that it is to end is over. */
  readonly hasMemberLeft: () => boolean;
}

/** The logout under way: its own requests may be answered "unauthenticated", which asks for a logout again. */
let runningLogout: RunningLogout | null = null;

function logOutOnce(apiClient: ApiClient, runSteps: (hasMemberLeft: () => boolean) => Promise<void>) {
  if (runningLogout && !runningLogout.hasMemberLeft()) return runningLogout.end;

  const hasMemberLeft = apiClient.watchMember();
  const logout: RunningLogout = {
    hasMemberLeft,
    end: runSteps(hasMemberLeft).finally(() => {
      if (runningLogout === logout) runningLogout = null;
    }),
  };
  runningLogout = logout;
  return logout.end;
}

/** Whoever deleted their account is just being told so, and goes home from there. */
const isTakingLeave = () => navigationRef.current?.getCurrentRoute()?.name === 'account-deleted-confirmation';

/** The visitor's screens have come by themselves: drawn anew, they would lose what a quick hand has pressed. */
const isAtHome = () => navigationRef.current?.getRootState()?.routes[0]?.name === 'home';

export async function logoutSession(
  apiClient: ApiClient,
  body: { readonly removeDeviceToken?: string } = {},
): Promise<{ setCookie: string | null }> {
  const { fetchResponse } = await apiClient.request('/v2/logout', {
    method: 'POST',
    body: JSON.stringify(body),
  });
  return { setCookie: fetchResponse.headers.get('set-cookie') };
}

/** Gives the action that leaves nothing of a member whose session is gone. */
function useForgetMember(): () => Promise<void> {
  const store = useStore();
  const clearState = useClearNotificationState();

  return async () => {
    Sentry?.configureScope((scope) => scope.setUser(null));
    leaveInAppNotifications();
    dropAlertDialogs();
    clearState();
    await signOutGoogleUser();
    await clearTrackingSession();
    await clearSavedAppState();
    setTimeout(() => {
      // Not there while the next session loads.
      const navigation = navigationRef.current;
      if (navigation?.isReady() && !isTakingLeave() && !isAtHome()) {
        navigation.resetRoot({ index: 0, routes: [{ name: 'home' }] });
      }
      store.clear();
    }, RESET_DELAY_MS);
  };
}

interface LogoutOptions {
  /** Asks first. */
  readonly confirm: boolean;
  /** Nobody chose to leave: what the member wrote waits for them. */
  readonly hasRunOut?: boolean;
}

/** Gives the action that ends the member's login, here and at the service. */
export function useSessionLogout({ confirm, hasRunOut = false }: LogoutOptions): () => Promise<void> {
  const apiClient = useApiClient();
  const { clearSession } = useSessionActions();
  const forgetMember = useForgetMember();
  const sessionRef = useLatestRef(useSessionOrNull());
  const isCancelledRef = useRef(false);

  async function runSteps(hasMemberLeft: () => boolean) {
    // The last words of somebody who leaves are on their way, or wait for their turn: afterwards nobody may send them.
    if (!hasRunOut) await waitAtMost(settled(EVERYTHING));
    const removeDeviceToken = await getDeviceToken();
    if (!hasMemberLeft() && isLoggedIn(sessionRef.current)) {
      await rememberLastLogin(apiClient, sessionRef.current);
    }
    // The login ended elsewhere meanwhile. What the service would end now is the next one.
    if (hasMemberLeft() || isCancelledRef.current) return;

    const body = removeDeviceToken ? { removeDeviceToken } : {};
    try {
      await logoutSession(apiClient, body);
    } catch (error) {
      if (hasMemberLeft()) return;
      if (!isUnauthenticated(error)) {
        showAlertDialog({ title: t('somethingWentWrong'), message: t('unableToLogOut') }).catch(reportError);
        return;
      }
    }

    apiClient.dropOpenRequests(); // which keeps what is still being typed
    if (isLoggedIn(sessionRef.current) && !hasRunOut) dropAllUnsentOf(sessionRef.current.profile.id);
    clearSession();
    await forgetMember();
  }

  const logOut = () => logOutOnce(apiClient, runSteps);
  return async () => {
    if (!confirm) return logOut();

    showConfirmDialog({
      title: t('logOut'),
      message: t('logoutConfirmMessage'),
      confirmLabel: t('logOut'),
      onConfirm() {
        isCancelledRef.current = false;
        return logOut();
      },
      // Also while it still waits for what is on its way.
      onCancel() {
        isCancelledRef.current = true;
      },
    }).catch(reportError);
  };
}

/** Lets an answer "unauthenticated" log the member out, and cleans up after a login that ended elsewhere. */
export function SessionLogoutRefWatcher() {
  const logOut = useSessionLogout({ confirm: false, hasRunOut: true });
  const forgetMember = useEffectEvent(useForgetMember());
  const { refreshSession } = useSessionActions();
  const session = useSessionOrNull();
  const hasMember = isLoggedIn(session);

  const lastSessionRef = useRef(session);
  useEffect(() => {
    const hadMember = isLoggedIn(lastSessionRef.current);
    lastSessionRef.current = session;
    // A logout leaves no session at first, and cleans up by itself.
    if (hadMember && session && !isLoggedIn(session)) void forgetMember();
  }, [session]);

  useEffect(() => {
    // A visitor has nothing to leave; logging them out would only bring the same answer again.
    sessionLogoutRef.current = hasMember ? () => (isTakingLeave() ? refreshSession() : logOut()) : null;
    return () => {
      sessionLogoutRef.current = null;
    };
  }, [hasMember, logOut, refreshSession]);
  return null;
}

async function getDeviceToken(): Promise<string | undefined> {
  try {
    const { status } = await getNotificationPermission();
    return status === 'granted' ? (await waitAtMost(getNotificationToken()))?.expo : undefined;
  } catch (error) {
    console.log('Unable to get device token', error);
    return undefined;
  }
}
