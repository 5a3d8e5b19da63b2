import type { ReactNode } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { AppContext } from '@/core/AppContext';
import type { Session } from '@/core/session/session';
import { SessionProvider } from '@/core/session/SessionProvider';
import { createStore, StoreContext, type Store } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

interface AppProvidersProps {
  readonly apiClient: ApiClient;
  readonly store?: Store;
  /** Without one, the provider fetches it. */
  readonly session?: Session;
  readonly children: ReactNode;
}

/** What every view of the app stands in. */
export function AppProviders({
  apiClient,
  store = createStore(getEmptyStoreState()),
  session,
  children,
}: AppProvidersProps) {
  return (
    <AppContext value={{ apiClient, firstRenderRef: { current: false } }}>
      <StoreContext value={{ store }}>
        <SessionProvider initialSessionRequest={session && { loading: false, data: session, error: null }}>
          {children}
        </SessionProvider>
      </StoreContext>
    </AppContext>
  );
}
