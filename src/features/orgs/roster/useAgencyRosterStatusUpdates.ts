import { copyKeyedRecord, getOwn } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';
import type { ReviewStatus } from '@/domain/profile/agencyRosterApi';
import type { RosterStatusUpdates } from '@/features/profile/agencyRoster';

type Updates = RosterStatusUpdates['updates'];

const NONE: Updates = {};

type SetStatus = (creativeSlug: string, status: Updates[string]) => void;

/** Tells whom the service lists by now: somebody who was declined, or has left, may name the agency again. */
export type FollowRosterList = (status: ReviewStatus, creativeSlugs: readonly string[]) => void;

/** What the member did to entries since the roster was last loaded: cached pages don't know of it. */
export function useAgencyRosterStatusUpdates({
  agencySlug,
  refreshKey,
}: {
  readonly agencySlug: string;
  readonly refreshKey: string;
}): readonly [Updates, SetStatus, FollowRosterList] {
  const store = useStore();
  const updates = useStoreStateSelector((state) => getUpdates(state, agencySlug, refreshKey));

  const setStatusUpdate: SetStatus = (creativeSlug, status) =>
    store.setState((state) => {
      const changed = copyKeyedRecord(getUpdates(state, agencySlug, refreshKey));
      changed[creativeSlug] = status;
      const rosterStatusUpdatesByAgencySlug = copyKeyedRecord(state.rosterStatusUpdatesByAgencySlug);
      rosterStatusUpdatesByAgencySlug[agencySlug] = { refreshKey, updates: changed };
      return { rosterStatusUpdatesByAgencySlug };
    });
  const followList: FollowRosterList = (status, creativeSlugs) => {
    const known = getUpdates(store.getState(), agencySlug, refreshKey);
    for (const slug of creativeSlugs) {
      if ((getOwn(known, slug) ?? status) !== status) setStatusUpdate(slug, status);
    }
  };
  return [updates, setStatusUpdate, followList];
}

function getUpdates(state: StoreState, agencySlug: string, refreshKey: string): Updates {
  const stored = getOwn(state.rosterStatusUpdatesByAgencySlug, agencySlug);
  return stored?.refreshKey === refreshKey ? stored.updates : NONE;
}
