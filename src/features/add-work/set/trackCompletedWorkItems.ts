import type { LoggedInSession } from '@/core/session/session';
import { trackEvent } from '@/core/tracking/tracking';
import { canEditWork } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';

import { getStoredWork } from './workItems';
import type { EditableWorkSetItem, WorkItemsById, WorkSetPurpose } from './workSet';

interface TrackingContext {
  readonly editorSession: LoggedInSession;
  readonly forProfile: Profile;
  readonly purpose: WorkSetPurpose;
}

interface TrackedItems {
  readonly prevItemsById: WorkItemsById | null;
  readonly itemsById: WorkItemsById;
}

/** Counts the photos that got to their end, or to a failure, since an earlier look at the set. */
export async function trackCompletedWorkItems(
  { prevItemsById, itemsById }: TrackedItems,
  context: TrackingContext,
): Promise<void> {
  for (const item of Object.values(itemsById)) {
    const isNew = prevItemsById?.[item.id]?.status !== item.status;
    if (isNew && item.tempWork._source.type !== 'initialCollection') await trackAddWorkEvent(item, context);
  }
}

async function trackAddWorkEvent(
  item: EditableWorkSetItem,
  { editorSession, forProfile, purpose }: TrackingContext,
): Promise<void> {
  const { type } = item.tempWork._source;
  const work = getStoredWork(item);
  const data = {
    addWorkDestination: purpose,
    addWorkSource: type === 'file' ? 'file' : 'url',
    uploadMethod: type === 'file' ? 'fileupload' : type,
    workType: (work ?? item.tempWork).type,
  };
  if (item.status === 'synced') await trackEvent(editorSession, { type: 'finishedAddWork', data });
  if (item.status !== 'failed') return;
  await trackEvent(editorSession, {
    type: 'failedAddWork',
    data: {
      ...data,
      addWorkError: item.error.errorCode,
      addedCredit: false,
      existingWorkSlug: work?.slug ?? null,
      canEditWork:
        work !== null && canEditWork(editorSession, work, { excludeAdmins: true, ignoreLocks: true }),
      forProfileSlug: forProfile.slug,
    },
  });
}
