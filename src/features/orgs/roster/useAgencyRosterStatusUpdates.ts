import { copyKeyedRecord, getOwn } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';
import type { RosterStatusUpdates } from '@/features/profile/agencyRoster';

type Updates = RosterStatusUpdates['updates'];

const NONE: Updates = {};

/** What the member did to entries since the roster was last loaded: cached pages don't know of it. */
export function useAgencyRosterStatusUpdates({
  agencySlug,
  refreshKey,
}: {
  readonly agencySlug: string;
  readonly refreshKey: string;
}): readonly [Updates, (creativeSlug: string, status: Updates[string]) => void] {
  const store = useStore();
  const updates = useStoreStateSelector((state) => getUpdates(state, agencySlug, refreshKey));

  const setStatusUpdate = (creativeSlug: string, status: Updates[string]) =>
    store.setState((state) => {
      const changed = copyKeyedRecord(getUpdates(state, agencySlug, refreshKey));
      changed[creativeSlug] = status;
      const rosterStatusUpdatesByAgencySlug = copyKeyedRecord(state.rosterStatusUpdatesByAgencySlug);
      rosterStatusUpdatesByAgencySlug[agencySlug] = { refreshKey, updates: changed };
      return { rosterStatusUpdatesByAgencySlug };
    });
  return [updates, setStatusUpdate];
}

function getUpdates(state: StoreState, agencySlug: string, refreshKey: string): Updates {
  const stored = getOwn(state.rosterStatusUpdatesByAgencySlug, agencySlug);
  return stored?.refreshKey === refreshKey ? stored.updates : NONE;
}
