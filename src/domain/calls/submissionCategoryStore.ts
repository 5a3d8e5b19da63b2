import { getOwn, type KeyedRecord, putEntries } from '@/core/store/keyedRecord';
import type { ListedRecords } from '@/core/store/storedLists';
import type { StoreState } from '@/core/store/storeState';

import { getCallThing, getCallSaveThing } from './callApi';
import { getCallKey, isCategoryClosed } from './callRules';
import type { PricingOption } from './pricingOption';
import type { SubmissionCategory } from './submissionCategory';

type Calls = KeyedRecord<SubmissionCategory> | null | undefined;

/** Names the list of what a member saved. */
export const SAVED_CALLS = 'saved-calls-for-work';

export const callRecords: ListedRecords<SubmissionCategory> = {
  kind: 'call for slug',
  slugOf: getCallKey,
  thingsOf: ({ id }) => [getCallThing(id), getCallSaveThing(id)],
  read: ({ submissionCategoriesBySlugs }, key) => getOwn(submissionCategoriesBySlugs, key),
  write: ({ submissionCategoriesBySlugs }, calls) =>
    addSubmissionCategoriesToStoreState({ submissionCategoriesBySlugs }, calls),
};

/** Adds calls as lists deliver them. */
export function addSubmissionCategoriesToStoreState<
  TState extends Pick<StoreState, 'submissionCategoriesBySlugs'>,
>(state: TState, calls: readonly SubmissionCategory[]): TState {
  return { ...state, submissionCategoriesBySlugs: addCalls(state.submissionCategoriesBySlugs, calls) };
}

/** Adds calls as their own pages show them. */
export function addDetailedCategoriesToStoreState<
  TState extends Pick<StoreState, 'detailedSubmissionCategoriesBySlugs'>,
>(state: TState, calls: readonly SubmissionCategory[]): TState {
  const detailedSubmissionCategoriesBySlugs = addCalls(state.detailedSubmissionCategoriesBySlugs, calls);
  return { ...state, detailedSubmissionCategoriesBySlugs };
}

/** Replaces a call that lists delivered; others stay away. */
export function updateStoreStateSubmissionCategory<
  TState extends Pick<StoreState, 'submissionCategoriesBySlugs'>,
>(state: TState, call: SubmissionCategory): TState {
  const isKnown = getOwn(state.submissionCategoriesBySlugs, getCallKey(call)) !== undefined;
  return isKnown ? addSubmissionCategoriesToStoreState(state, [call]) : state;
}

export function updateStoreStateDetailedSubmissionCategory<
  TState extends Pick<StoreState, 'detailedSubmissionCategoriesBySlugs'>,
>(state: TState, call: SubmissionCategory): TState {
  const isKnown = getOwn(state.detailedSubmissionCategoriesBySlugs, getCallKey(call)) !== undefined;
  return isKnown ? addDetailedCategoriesToStoreState(state, [call]) : state;
}

/** Shows a call as saved, or as forgotten, in lists and on its own page. */
export function markSavedCall(
  state: Pick<StoreState, 'submissionCategoriesBySlugs' | 'detailedSubmissionCategoriesBySlugs'>,
  { owner, slug }: Pick<SubmissionCategory, 'owner' | 'slug'>,
  saved: boolean,
): typeof state {
  const key = getCallKey({ owner, slug });
  const listed = getOwn(state.submissionCategoriesBySlugs, key);
  const detailed = getOwn(state.detailedSubmissionCategoriesBySlugs, key);
  const marked = listed ? updateStoreStateSubmissionCategory(state, { ...listed, saved }) : state;
  return detailed ? updateStoreStateDetailedSubmissionCategory(marked, { ...detailed, saved }) : marked;
}

/** Shows a call as its magazine has just changed it. Lists take it in once it is there for everybody. */
export function showChangedCall(
  state: Pick<StoreState, 'submissionCategoriesBySlugs' | 'detailedSubmissionCategoriesBySlugs'>,
  call: SubmissionCategory,
): typeof state {
  const key = getCallKey(call);
  const isPublic = Boolean(call.publishedDate) && call.visibility === 'public' && !isCategoryClosed(call);
  const listed = { ...getOwn(state.submissionCategoriesBySlugs, key), ...call };
  const detailed = { ...getOwn(state.detailedSubmissionCategoriesBySlugs, key), ...call };
  const changed = isPublic
    ? addSubmissionCategoriesToStoreState(state, [listed])
    : updateStoreStateSubmissionCategory(state, listed);
  return updateStoreStateDetailedSubmissionCategory(changed, detailed);
}

/** Puts a saved option in the place of what the call's own page shows of it. */
export function showSavedOption(
  state: Pick<StoreState, 'detailedSubmissionCategoriesBySlugs'>,
  call: Pick<SubmissionCategory, 'owner' | 'slug'>,
  saved: PricingOption,
  replacedId: number,
): typeof state {
  const detailed = getOwn(state.detailedSubmissionCategoriesBySlugs, getCallKey(call));
  if (!detailed) return state;
  const pricingOptions = detailed.pricingOptions?.map((option) =>
    option.id === replacedId ? saved : option,
  );
  return updateStoreStateDetailedSubmissionCategory(state, { ...detailed, pricingOptions });
}

function addCalls(stored: Calls, calls: readonly SubmissionCategory[]) {
  return putEntries(stored, calls, getCallKey);
}
