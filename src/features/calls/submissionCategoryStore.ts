import { copyKeyedRecord } from '@/core/store/keyedRecord';
import type { StoreState } from '@/core/store/storeState';

import type { SubmissionCategory } from './submissionCategory';

/** Adds calls as lists deliver them, each under its owner's slug and its own. */
export function addSubmissionCategoriesToStoreState<
  TState extends Pick<StoreState, 'submissionCategoriesBySlugs'>,
>(state: TState, calls: readonly SubmissionCategory[]): TState {
  const submissionCategoriesBySlugs = copyKeyedRecord(state.submissionCategoriesBySlugs);
  for (const call of calls) submissionCategoriesBySlugs[`${call.owner.slug}/${call.slug}`] = call;
  return { ...state, submissionCategoriesBySlugs };
}
