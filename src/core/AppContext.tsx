import { createContext, useContext } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { InvariantError } from '@/core/errors';

interface AppContextValue {
  readonly apiClient: ApiClient;
  /** True while the app renders for the very first time. */
  readonly firstRenderRef: { current: boolean };
}

export const AppContext = createContext<AppContextValue | null>(null);

export function useAppContext(): AppContextValue {
  const value = useContext(AppContext);
  if (!value) throw new InvariantError('Missing app context');
  return value;
}

export function useApiClient(): ApiClient {
  return useAppContext().apiClient;
}
