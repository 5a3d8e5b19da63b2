import { useEffect, useEffectEvent, useRef } from 'react';

import { navigationRef } from '@/app/navigationRefs';
import type { ApiClient } from '@/core/ApiClient';
import { ApiError } from '@/core/ApiError';
import { useApiClient } from '@/core/AppContext';
import { signOutGoogleUser } from '@/core/googleAuth';
import { useClearNotificationState } from '@/core/NotificationProvider';
import { getNotificationPermission, getNotificationToken } from '@/core/pushNotifications';
import { leaveInAppNotifications } from '@/core/realtime';
import { rememberLastLogin } from '@/core/rememberLastLogin';
import { reportError, Sentry } from '@/core/reportError';
import { clearSavedAppState } from '@/core/savedAppState';
import { isLoggedIn } from '@/core/session';
import { sessionLogoutRef } from '@/core/sessionLogoutRef';
import { useSessionContext } from '@/core/SessionProvider';
import { useStore } from '@/core/store';
import { getEmptyStoreState } from '@/core/storeState';
import { clearTrackingSession } from '@/core/trackingSession';
import { t } from '@/core/translations';
import { useLatestRef } from '@/core/useLatestRef';
import { showAlertDialog, showConfirmDialog } from '@/ui/dialogs/alertDialogs';

const RESET_DELAY_MS = 100;

/** The logout under way: its own requests may be answered "unauthenticated", which asks for a logout again. */
let runningLogout: Promise<void> | null = null;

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
    clearState();
    await signOutGoogleUser();
    await clearTrackingSession();
    await clearSavedAppState();
    setTimeout(() => {
      // Not there while the next session loads.
      navigationRef.current?.resetRoot({ index: 0, routes: [{ name: 'home' }] });
      store.setState(getEmptyStoreState());
    }, RESET_DELAY_MS);
  };
}

/** Gives the action that ends the member's login, here and at the service. With `confirm` it asks first. */
export function useSessionLogout({ confirm }: { confirm: boolean }): () => Promise<void> {
  const apiClient = useApiClient();
  const { sessionRequest, clearSession } = useSessionContext();
  const forgetMember = useForgetMember();
  const sessionRef = useLatestRef(sessionRequest.data);

  async function runSteps() {
    const removeDeviceToken = await getDeviceToken();
    if (isLoggedIn(sessionRef.current)) await rememberLastLogin(apiClient, sessionRef.current);

    try {
      await logoutSession(apiClient, removeDeviceToken ? { removeDeviceToken } : {});
    } catch (error) {
      if (!isLoggedOutAlready(error)) {
        showAlertDialog({ title: t('somethingWentWrong'), message: t('unableToLogOut') }).catch(reportError);
        return;
      }
    }

    apiClient.dropOpenRequests();
    clearSession();
    await forgetMember();
  }

  function logOut(): Promise<void> {
    runningLogout ??= runSteps().finally(() => {
      runningLogout = null;
    });
    return runningLogout;
  }

  return async () => {
    if (!confirm) return logOut();

    showConfirmDialog({
      title: t('logOut'),
      message: t('logoutConfirmMessage'),
      confirmLabel: t('logOut'),
      onConfirm: logOut,
    }).catch(reportError);
  };
}

/** Lets an answer "unauthenticated" log the member out, and cleans up after a login that ended elsewhere. */
export function SessionLogoutRefWatcher() {
  const logOut = useSessionLogout({ confirm: false });
  const forgetMember = useEffectEvent(useForgetMember());
  const session = useSessionContext().sessionRequest.data;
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
    sessionLogoutRef.current = hasMember ? logOut : null;
    return () => {
      sessionLogoutRef.current = null;
    };
  }, [hasMember, logOut]);
  return null;
}

async function getDeviceToken(): Promise<string | undefined> {
  try {
    const { status } = await getNotificationPermission();
    return status === 'granted' ? (await getNotificationToken()).expo : undefined;
  } catch (error) {
    console.log('Unable to get device token', error);
    return undefined;
  }
}

function isLoggedOutAlready(error: unknown): boolean {
  return error instanceof ApiError && error.json?.status === 'unauthenticated';
}
