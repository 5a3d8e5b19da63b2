import type { StoreState } from '@/core/store/storeState';

import type { Credit } from './work';
import { invalidateProfileWorksStoreState } from './workCollectionStore';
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

/** For a work that is hidden from a portfolio, or shown there again: then the lists that were read without it lack it. */
export function updatePortfolioStoreState(
  state: StoreState,
  workSlug: string,
  { id, creditedProfile }: Credit,
  showInPortfolio: boolean,
): Partial<StoreState> {
  return {
    ...updateCreditStoreState(state, workSlug, id, { showInPortfolio }),
    ...(showInPortfolio && invalidateProfileWorksStoreState(state, creditedProfile.slug)),
  };
}
