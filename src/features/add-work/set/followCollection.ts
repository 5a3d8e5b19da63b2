import isDeepEqual from 'fast-deep-equal';

import type { Work } from '@/domain/works/work';

import { getCollectionEntry, getStoredWork, updateWorkItem } from './workItems';
import { completeWorkItemValidation } from './workItemStatus';
import type {
  CollectionEntry,
  EditableWorkSetItem,
  FailedWorkItem,
  SyncedWorkItem,
  TempWork,
  WorkSetState,
} from './workSet';

/** A work of the collection as it was read again, and what the set's rules have against it by now. */
export interface CollectedWork {
  readonly work: Work;
  readonly entry: CollectionEntry;
  readonly tempWork: TempWork;
  readonly error: Error | null;
}

export interface CollectionReading {
  readonly works: readonly CollectedWork[];
  /** Works that show an edit which isn't stored yet. */
  readonly editedIds: readonly number[];
  /** The order in which the set is shown isn't stored yet. */
  readonly isOrderOpen: boolean;
}

/**
 * The set with what became of its collection elsewhere: what was taken out there leaves it, and the rest is as it is
 * stored, in its order. What is on its way here stays as the member sees it.
 */
export function followCollection(
  state: WorkSetState,
  { works, editedIds, isOrderOpen }: CollectionReading,
): WorkSetState {
  const worksById = new Map(works.map((one) => [one.work.id, one]));
  const items = Object.values(state.itemsById).filter(isSettled);
  const find = (item: SettledItem) => worksById.get(getStoredWork(item)!.id);
  const hasNewOrder =
    !isOrderOpen &&
    items.some((item) => {
      const [known, found] = [getCollectionEntry(item), find(item)];
      return known && found && known.order !== found.entry.order;
    });

  return items.reduce((followed, item) => {
    const found = find(item);
    if (!found) return getCollectionEntry(item) ? withoutItem(followed, item) : followed;
    const placed = hasNewOrder ? { ...item, order: found.entry.order } : item;
    const next = followWork(placed, found, editedIds.includes(found.work.id), followed);
    return updateWorkItem(followed, isDeepEqual(next, item) ? item : next);
  }, state);
}

type SettledItem = SyncedWorkItem | FailedWorkItem;

/** Whether it has a work, and nothing of it is under way. One that was there twice is told so, and has no place. */
function isSettled(item: EditableWorkSetItem): item is SettledItem {
  if (item.isBeingRemoved) return false;
  if (item.status === 'failed') return item.work !== null && item.error.errorCode !== 'alreadyAdded';
  return item.status === 'synced';
}

function followWork(
  item: SettledItem,
  { work, entry: collectionEntry, tempWork, error }: CollectedWork,
  isEdited: boolean,
  { itemsById }: WorkSetState,
): EditableWorkSetItem {
  if (item.status === 'synced' && !error) {
    return { ...item, collectionEntry, work: isEdited ? item.work : work };
  }
  // What the member said about it waits there for another try.
  const isWaiting =
    item.status === 'failed' && (item.error.errorCode === 'syncFailed' || !item.collectionEntry);
  if (isWaiting) return { ...item, collectionEntry };
  const validation = { itemId: item.id, work, collectionEntry, error };
  return completeWorkItemValidation({ ...item, tempWork }, validation, itemsById);
}

function withoutItem(state: WorkSetState, { id }: EditableWorkSetItem): WorkSetState {
  const { [id]: _gone, ...itemsById } = state.itemsById;
  return { ...state, itemsById };
}
