import type { StoreState } from '@/core/store/storeState';

import type { Credit } from './work';
import { updateWorkStoreState } from './workStore';

/** Changes one credit of a stored work, and leaves the others as they are at this moment. */
export function updateCreditStoreState(
  state: StoreState,
  workSlug: string,
  creditId: number,
  changes: Partial<Credit>,
): Partial<StoreState> | null {
  return updateWorkStoreState(state, workSlug, ({ credits }) => ({
    credits: credits.map((credit) => (credit.id === creditId ? { ...credit, ...changes } : credit)),
  }));
}
