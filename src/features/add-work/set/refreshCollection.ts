import type { Profile } from '@/domain/profile/profile';

import { isOrderOpen } from './syncReordering';
import { isBeingTakenOut } from './syncWorkItem';
import { createTempWorkFromSyncedWork } from './tempWork';
import { isWorkInfoOpen } from './updateWorkItemInfo';
import { applyRule } from './validateWorkItems';
import { getStoredWork } from './workItems';
import type { EditableWorkSetItem, InitialCollectionItem, WorkSetRules } from './workSet';
import type { WorkSetTools } from './workSetTools';

interface ReadCollection {
  readonly collection: readonly InitialCollectionItem[];
  readonly rules: WorkSetRules;
  readonly forProfile: Profile;
  readonly uploader: Profile;
}

/** Brings a set up to date whose collection was read again: somebody may have changed it elsewhere. */
export function refreshCollection(
  tools: WorkSetTools,
  { collection, rules: { validateTempWork, validateSyncedWork }, ...owners }: ReadCollection,
): void {
  const works = collection.map((item) => {
    const { work, entry, securityInfo } = item;
    const tempWork = createTempWorkFromSyncedWork({
      ...owners,
      work,
      source: { type: 'initialCollection', item },
    });
    const error =
      applyRule(() => validateTempWork(tempWork)) ?? applyRule(() => validateSyncedWork(work, securityInfo));
    return { work, entry, tempWork, error };
  });
  const editedIds = works.filter(({ work }) => isWorkInfoOpen(tools, work)).map(({ work }) => work.id);
  tools.dispatch({ type: 'COLLECTION_READ', works, editedIds, isOrderOpen: isOrderOpen(tools) });

  const knownIds = Object.values(tools.getItemsById()).map(getWorkId);
  const added = works.filter(({ work }) => !knownIds.includes(work.id) && !isBeingTakenOut(tools, work));
  if (added.length > 0)
    tools.dispatch({ type: 'TEMP_WORKS_ADDED', tempWorks: added.map(({ tempWork }) => tempWork) });
}

/** One that is still being checked has no work yet, but may have come from one. */
function getWorkId(item: EditableWorkSetItem): number | undefined {
  const source = item.tempWork._source;
  if (source.type === 'portfolio') return source.work.id;
  return source.type === 'initialCollection' ? source.item.work.id : getStoredWork(item)?.id;
}
