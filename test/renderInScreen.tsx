import { render } from '@testing-library/react';
import type { ReactNode } from 'react';

import { SafeAreaProviderCompat } from '@/platform/safeArea';
import { PortalProvider } from '@/ui/dialogs/Portal';
import { DarkTheme } from '@/ui/theme/themes';

/** Draws a view where sheets can open above it. */
export function renderInScreen(view: ReactNode) {
  return render(view, {
    wrapper: ({ children }) => (
      <SafeAreaProviderCompat>
        <DarkTheme>
          <PortalProvider>{children}</PortalProvider>
        </DarkTheme>
      </SafeAreaProviderCompat>
    ),
  });
}
