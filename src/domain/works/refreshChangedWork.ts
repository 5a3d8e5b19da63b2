import type { ApiClient } from '@/core/api/ApiClient';
import type { Store } from '@/core/store/store';
import { reportError } from '@/core/tracking/reportError';

import type { Work } from './work';
import { fetchWork } from './workApi';
import { updateWorkStoreState } from './workStore';

interface RefreshParams {
  readonly apiClient: ApiClient;
  readonly store: Store;
  readonly slug: string;
  readonly includeLocked: boolean;
  /** What the member has just changed. */
  readonly changes: Partial<Work>;
}

/** Stores a work as it stands after a change. The change has succeeded, also when no fresh copy can be had. */
export async function refreshChangedWork(params: RefreshParams): Promise<void> {
  const { apiClient, store, slug, includeLocked } = params;
  let { changes } = params;
  try {
    changes = { ...changes, ...(await fetchWork(apiClient, { slug, includeLocked })) };
  } catch (error) {
    reportError(error);
  }
  store.setState((state) => updateWorkStoreState(state, slug, changes));
}
