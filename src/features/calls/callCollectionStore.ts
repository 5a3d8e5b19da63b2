import isDeepEqual from 'fast-deep-equal';

import { InvariantError } from '@/core/errors';
import { isSameListKey, layPageIntoSlugs } from '@/core/lists';
import { copyKeyedRecord, getOwn } from '@/core/store/keyedRecord';
import type { StoreState } from '@/core/store/storeState';

import { getCallKey } from './callRules';
import type { SubmissionCategory, SubmissionCategoryCollection } from './submissionCategory';
import { addSubmissionCategoriesToStoreState } from './submissionCategoryStore';

type CallsState = Pick<StoreState, 'submissionCategoriesBySlugs' | 'submissionCategoryCollectionsById'>;

interface AddCallsParams {
  readonly prevState: CallsState;
  readonly collectionId: string;
  readonly newCalls: readonly SubmissionCategory[];
  readonly position: number;
  readonly refreshKey: SubmissionCategoryCollection['refreshKey'];
  /** The calls are the whole list. */
  readonly reset?: boolean;
}

/** Writes calls and their place in a list. */
export function addCallsToCollectionStoreState(params: AddCallsParams): CallsState {
  const { prevState, collectionId, newCalls, position, refreshKey, reset = false } = params;
  const collection = getOwn(prevState.submissionCategoryCollectionsById, collectionId);
  const keys = newCalls.map(getCallKey);
  const slugs = reset || !collection?.slugs ? keys : layPageIntoSlugs(collection.slugs, keys, position);

  const submissionCategoryCollectionsById = copyKeyedRecord(prevState.submissionCategoryCollectionsById);
  submissionCategoryCollectionsById[collectionId] = { id: collectionId, ...collection, refreshKey, slugs };

  const changedCalls = keepStoredCalls(prevState, newCalls).filter(
    (call) => getOwn(prevState.submissionCategoriesBySlugs, getCallKey(call)) !== call,
  );
  const { submissionCategoriesBySlugs } =
    changedCalls.length > 0 ? addSubmissionCategoriesToStoreState(prevState, changedCalls) : prevState;
  return { submissionCategoriesBySlugs, submissionCategoryCollectionsById };
}

/** The calls, those that did not change as the store has them already: their cards stay as they are. */
export function keepStoredCalls(
  { submissionCategoriesBySlugs }: Pick<StoreState, 'submissionCategoriesBySlugs'>,
  calls: readonly SubmissionCategory[],
): SubmissionCategory[] {
  return calls.map((call) => {
    const stored = getOwn(submissionCategoriesBySlugs, getCallKey(call));
    return stored && isDeepEqual(stored, call) ? stored : call;
  });
}

/** A stored list of calls; null when it was not stored, or for another refresh key. */
export function getCollectionCallsFromStoreState(
  state: CallsState,
  collectionId: string,
  refreshKey: SubmissionCategoryCollection['refreshKey'],
): SubmissionCategory[] | null {
  const collection = getOwn(state.submissionCategoryCollectionsById, collectionId);
  if (!collection?.slugs || collection.refreshKey !== refreshKey) return null;

  return collection.slugs.map((slug) => {
    const call = getOwn(state.submissionCategoriesBySlugs, slug);
    if (!call) throw new InvariantError(`Missing call for slug ${slug}`);
    return call;
  });
}

/** The same list as an earlier refresh left it. */
export function getOlderCallsFromStoreState(
  state: CallsState,
  collectionId: string,
  refreshKey: SubmissionCategoryCollection['refreshKey'],
): SubmissionCategory[] | null {
  const older = getOwn(state.submissionCategoryCollectionsById, collectionId);
  return older && isSameListKey(older.refreshKey, refreshKey)
    ? getCollectionCallsFromStoreState(state, collectionId, older.refreshKey)
    : null;
}

/** Names the list of calls that a member saved. */
export const getSavedCallsId = (slug: string) => `profile/${slug}/saved-calls-for-work`;

/** Drops the stored list, so that its next view asks the service for it. */
export function dropCallCollectionStoreState(
  { submissionCategoryCollectionsById }: CallsState,
  collectionId: string,
): Partial<CallsState> | null {
  if (!getOwn(submissionCategoryCollectionsById, collectionId)) return null;
  const collections = copyKeyedRecord(submissionCategoryCollectionsById);
  delete collections[collectionId];
  return { submissionCategoryCollectionsById: collections };
}
