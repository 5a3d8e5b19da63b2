import { InvariantError } from '@/core/errors';
import type { Work } from '@/domain/works/work';

import { AddWorkError, toAddWorkError } from './AddWorkError';
import { getCollectionEntry, getStoredWork, getWorkItemByWorkId } from './workItems';
import type {
  CollectionEntry,
  EditableWorkSetItem,
  FailedWorkItem,
  ItemValidation,
  SyncingWorkItem,
  TempWork,
  WorkItemsById,
} from './workSet';
import type { WorkItemStatusAction } from './workSetActions';

/** The item after the next step on its way, or after its failure. */
export function updateWorkItemStatus(
  item: EditableWorkSetItem,
  action: WorkItemStatusAction,
  itemsById: WorkItemsById,
): EditableWorkSetItem {
  const work = getStoredWork(item);

  switch (action.type) {
    case 'UPLOAD_STARTED':
      if (item.status === 'uploading') return item;
      if (item.status !== 'queued') {
        throw new InvariantError('Cannot start upload - item status not queued');
      }
      return {
        ...getBase(item),
        status: 'uploading',
        abortUpload: action.abort,
        progress: { loaded: 0, total: 0 },
      };
    case 'UPLOAD_RESTARTED':
      if (item.status !== 'failed' || work) return item;
      return { ...getBase(item), status: 'queued', isFileUnchecked: true };
    case 'UPLOAD_PROGRESSED':
      return item.status === 'uploading' ? { ...item, progress: action.progress } : item;
    case 'UPLOAD_COMPLETED':
      return getWorkItemByWorkId(itemsById, action.work.id, item.id)
        ? failAsAlreadyAdded(item, action.work)
        : startSyncing(withFileInfo(item, action.fileInfo), action.work, getCollectionEntry(item));
    case 'UPLOAD_FAILED':
      return {
        ...getBase(withFileInfo(item, action.fileInfo)),
        status: 'failed',
        error: toAddWorkError(action.error, 'uploadFailed'),
        work: action.work ?? null,
        collectionEntry: getCollectionEntry(item),
      };

    case 'SYNC_STARTED': {
      if (!work) break;
      const syncStatus = item.status === 'syncing' ? item.syncStatus : null;
      if (syncStatus === 'started') return item;
      if (item.status !== 'syncing' || syncStatus !== 'pending') {
        const details = syncStatus ? ` / ${syncStatus}` : '';
        throw new InvariantError(`Invalid item status when starting sync: ${item.status}${details}`);
      }
      return { ...item, syncStatus: 'started' };
    }
    case 'SYNC_COMPLETED': {
      const { work: syncedWork, collectionEntry } = action;
      // What the member edited meanwhile follows. The work is in the collection already.
      if (item.status === 'syncing' && item.syncStatus === 'restartRequired') {
        return startSyncing(item, syncedWork, collectionEntry ?? item.collectionEntry);
      }
      return { ...getBase(item), status: 'synced', work: syncedWork, collectionEntry, workMetadata: null };
    }
    case 'SYNC_FAILED':
      return {
        ...getBase(item),
        tempWork: item.status === 'synced' ? takeOver(item.tempWork, item.work) : item.tempWork,
        status: 'failed',
        error: toAddWorkError(action.error, 'syncFailed'),
        work: action.work,
        collectionEntry: action.collectionEntry,
      };
    case 'SYNC_RESTARTED':
      if (!work) break;
      return { ...startSyncing(item, work, getCollectionEntry(item)), isRetry: true };
  }
  throw new InvariantError(`Unhandled action: ${action.type}`);
}

/** What the check of a new item found out; it also brings back a failed one. */
export function completeWorkItemValidation(
  item: EditableWorkSetItem,
  validation: ItemValidation,
  itemsById: WorkItemsById,
): EditableWorkSetItem {
  const { error, work = null, collectionEntry = null, fileInfo } = validation;
  if (work && getWorkItemByWorkId(itemsById, work.id, item.id)) return failAsAlreadyAdded(item, work);

  const checked = withFileInfo(item, fileInfo);
  if (error) {
    const addWorkError = toAddWorkError(error, 'validationFailed');
    return { ...getBase(checked), status: 'failed', error: addWorkError, work, collectionEntry };
  }
  return work
    ? startSyncing(checked, work, collectionEntry)
    : { ...getBase(checked), status: 'queued', isFileUnchecked: validation.isFileUnchecked };
}

function startSyncing(
  item: EditableWorkSetItem,
  work: Work,
  collectionEntry: CollectionEntry | null,
): SyncingWorkItem {
  return { ...getBase(item), status: 'syncing', syncStatus: 'pending', work, collectionEntry };
}

function failAsAlreadyAdded(item: EditableWorkSetItem, work: Work): FailedWorkItem {
  const error = new AddWorkError('alreadyAdded');
  return { ...getBase(item), status: 'failed', error, work, collectionEntry: null };
}

/** Edits of a stored work pass the temporary one by: it catches up before it counts again. */
function takeOver(tempWork: TempWork, work: Work): TempWork {
  const { caption, wardrobeCreditsText, tags, primaryCategory, credits } = work;
  return { ...tempWork, caption, wardrobeCreditsText, tags, primaryCategory, credits };
}

function withFileInfo(
  item: EditableWorkSetItem,
  fileInfo: TempWork['_fileInfo'] | undefined,
): EditableWorkSetItem {
  return fileInfo ? { ...item, tempWork: { ...item.tempWork, _fileInfo: fileInfo } } : item;
}

/** What an item keeps whatever happens. */
function getBase({ id, order, tempWork }: EditableWorkSetItem) {
  return { id, order, tempWork };
}
