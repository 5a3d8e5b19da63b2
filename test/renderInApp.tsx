import { NavigationRouteContext } from '@react-navigation/native';
import { render } from '@testing-library/react';
import type { ComponentProps, ReactNode } from 'react';

import { FeatureFlagProvider } from '@/core/settings/featureFlags';
import { SensitiveContentProvider } from '@/features/safety/sensitive-content/SensitiveContentProvider';
import * as navigation from '@/navigation/router';
import { SafeAreaProviderCompat } from '@/platform/safeArea';
import { AlertDialogs } from '@/ui/dialogs/alertDialogs';
import { PortalProvider } from '@/ui/dialogs/Portal';
import { DarkTheme } from '@/ui/theme/themes';

import { AppProviders } from './AppProviders';
import { createSession } from './members';
import { PretendApi } from './PretendApi';

interface AppOptions extends Partial<Omit<ComponentProps<typeof AppProviders>, 'children'>> {
  /** Puts the view on the screen of this route. */
  readonly route?: { readonly name: string; readonly params?: object };
  /** Takes the moves that the view makes; to it, the member just came here from another screen. */
  readonly router?: Partial<navigation.Router>;
}

/** Draws a view as a part of the whole app, for a member who is logged in. */
export function renderInApp(view: ReactNode, options: AppOptions = {}) {
  const { apiClient = new PretendApi(), session = createSession(), store, route, router } = options;
  if (router) pretendRouter(router);
  return render(view, {
    wrapper: ({ children }) => (
      <AppProviders apiClient={apiClient} session={session} store={store}>
        <FeatureFlagProvider>
          <SensitiveContentProvider>
            <SafeAreaProviderCompat>
              <DarkTheme>
                <PortalProvider>
                  <NavigationRouteContext value={route && { key: route.name, ...route }}>
                    {children}
                  </NavigationRouteContext>
                  <AlertDialogs />
                </PortalProvider>
              </DarkTheme>
            </SafeAreaProviderCompat>
          </SensitiveContentProvider>
        </FeatureFlagProvider>
      </AppProviders>
    ),
  });
}

function pretendRouter(moves: Partial<navigation.Router>) {
  const router: navigation.Router = {
    navigate() {},
    replace() {},
    replaceParams() {},
    setParams() {},
    back() {},
    isBackInApp: () => true,
    prefetch() {},
    getLastNavigationType: () => 'push',
    getHistoryStateValue: () => undefined,
    setHistoryStateValue() {},
    addListener: () => () => {},
    isFocused: () => true,
    ...moves,
  };
  const useRouter = vi.spyOn(navigation, 'useRouter').mockReturnValue(router);
  onTestFinished(() => useRouter.mockRestore());
}
