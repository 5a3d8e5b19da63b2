import { render } from '@testing-library/react';
import type { ComponentProps, ReactNode } from 'react';

import { FeatureFlagProvider } from '@/core/settings/featureFlags';
import { SensitiveContentProvider } from '@/features/safety/sensitive-content/SensitiveContentProvider';
import { AlertDialogs } from '@/ui/dialogs/alertDialogs';
import { PortalProvider } from '@/ui/dialogs/Portal';
import { SafeAreaProviderCompat } from '@/platform/safeArea';
import { DarkTheme } from '@/ui/theme/themes';

import { AppProviders } from './AppProviders';
import { createSession } from './members';
import { PretendApi } from './PretendApi';

type AppOptions = Partial<Omit<ComponentProps<typeof AppProviders>, 'children'>>;

/** Draws a view as a part of the whole app, for a member who is logged in. */
export function renderInApp(view: ReactNode, options: AppOptions = {}) {
  const { apiClient = new PretendApi(), session = createSession(), store } = options;
  return render(view, {
    wrapper: ({ children }) => (
      <AppProviders apiClient={apiClient} session={session} store={store}>
        <FeatureFlagProvider>
          <SensitiveContentProvider>
            <SafeAreaProviderCompat>
              <DarkTheme>
                <PortalProvider>
                  {children}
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
