import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ApiClient } from '@/core/api/ApiClient';
import { AppContext } from '@/core/AppContext';
import { FingerprintContextProvider } from '@/core/session/FingerprintContext';
import { isLoggedIn } from '@/core/session/session';
import type { SessionRequest } from '@/core/session/sessionKeeper';
import { SessionProvider, useSessionOrNull } from '@/core/session/SessionProvider';
import { FeatureFlagProvider } from '@/core/settings/featureFlags';
import { createStore, StoreContext } from '@/core/store/store';
import { getEmptyStoreState, type StoreState } from '@/core/store/storeState';
import { InAppAnnouncements } from '@/features/notifications/InAppAnnouncements';
import { InAppBroadcasts } from '@/features/notifications/InAppBroadcasts';
import { InAppNotifications } from '@/features/notifications/InAppNotifications';
import { SensitiveContentProvider } from '@/features/safety/sensitive-content/SensitiveContentProvider';
import { InAppFeedback } from '@/features/settings/InAppFeedback';
import { SessionLogoutRefWatcher } from '@/member/login/logout';
import { NotificationProvider } from '@/member/news/NotificationProvider';
import { initRouterHistoryState } from '@/navigation/router';
import { SafeAreaProviderCompat } from '@/platform/safeArea';
import { AlertDialogs } from '@/ui/dialogs/alertDialogs';
import { DoubleTapShield } from '@/ui/dialogs/DoubleTapShield';
import { PortalProvider } from '@/ui/dialogs/Portal';
import { ActionFeedbackItems } from '@/ui/dialogs/toasts';
import { darkColors } from '@/ui/theme/palette';
import { RootView } from '@/ui/theme/RootView';
import { DarkTheme } from '@/ui/theme/themes';

import { AppErrorBoundary } from './AppErrorBoundary';

initRouterHistoryState();

interface AppContainerProps {
  /** A session to start with in place of fetching one. */
  readonly initialSessionRequest?: SessionRequest;
  readonly initialStoreState?: StoreState;
  /** True until the first screen shows; dialogs and notifications wait for it. */
  readonly loading?: boolean;
  readonly children?: ReactNode;
}

/** Everything that the screens share. */
export function AppContainer({
  initialSessionRequest,
  initialStoreState,
  loading,
  children,
}: AppContainerProps) {
  const firstRenderRef = useRef(true);
  const [appContext] = useState(() => ({ apiClient: new ApiClient(), firstRenderRef }));
  const [storeContext] = useState(() => ({ store: createStore(initialStoreState ?? getEmptyStoreState()) }));
  useEffect(() => {
    firstRenderRef.current = false;
  }, []);

  return (
    <AppErrorBoundary initialError={initialSessionRequest?.error}>
      <AppContext value={appContext}>
        <StoreContext value={storeContext}>
          <SessionProvider initialSessionRequest={initialSessionRequest}>
            <FingerprintContextProvider>
              <FeatureFlagProvider>
                <SensitiveContentProvider>
                  <NotificationProvider>
                    <SafeAreaProviderCompat>
                      <DarkTheme>
                        <DoubleTapShield>
                          <PortalProvider>
                            <RootView style={styles.root}>{children}</RootView>
                            {loading ? null : (
                              <>
                                <InAppNotificationsWithSessionCheck />
                                <AlertDialogs />
                              </>
                            )}
                          </PortalProvider>
                        </DoubleTapShield>
                        {loading ? null : <ActionFeedbackItems />}
                        <SessionLogoutRefWatcher />
                      </DarkTheme>
                    </SafeAreaProviderCompat>
                  </NotificationProvider>
                </SensitiveContentProvider>
              </FeatureFlagProvider>
            </FingerprintContextProvider>
          </SessionProvider>
        </StoreContext>
      </AppContext>
    </AppErrorBoundary>
  );
}

function InAppNotificationsWithSessionCheck() {
  if (!isLoggedIn(useSessionOrNull())) return null;
  return (
    <>
      <InAppNotifications />
      <InAppBroadcasts />
      <InAppAnnouncements />
      <InAppFeedback />
    </>
  );
}

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: darkColors.bg } });
