import { copyKeyedRecord } from '@/core/store/keyedRecord';
import type { StoreState } from '@/core/store/storeState';

import type { Submission } from './submission';

/** Keeps what the member began to submit to a call, or that there is nothing. */
export function setUnfinishedSubmissionStoreState(
  { unfinishedSubmissionsBySlugs }: StoreState,
  { orgSlug, catSlug }: { readonly orgSlug: string; readonly catSlug: string },
  submission: Submission | null,
): Partial<StoreState> {
  const submissions = copyKeyedRecord(unfinishedSubmissionsBySlugs);
  submissions[`${orgSlug}/${catSlug}`] = submission;
  return { unfinishedSubmissionsBySlugs: submissions };
}
