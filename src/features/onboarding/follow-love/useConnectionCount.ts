import { useEffect } from 'react';

import { copyKeyedRecord, getOwn, type KeyedRecord } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';
import type { Profile } from '@/domain/profile/profile';

declare module '@/core/store/storeState' {
  interface StoreState {
    /** Everybody whom a new member was shown to connect with, by id, and whether they were connected at first. */
    readonly peopleToConnect?: KeyedRecord<boolean> | null;
  }
}

/** Notes who is shown. Whoever stands in several sections, or was there on an earlier visit, counts once. */
export function useShownPeople(profiles: readonly Profile[] | null | undefined) {
  const store = useStore();
  useEffect(() => {
    store.setState(({ peopleToConnect }) => {
      const added = profiles?.filter(({ id }) => getOwn(peopleToConnect, id) === undefined) ?? [];
      if (added.length === 0) return null;
      const known = copyKeyedRecord(peopleToConnect);
      for (const { id, followed, collabed } of added) known[id] = Boolean(followed || collabed);
      return { peopleToConnect: known };
    });
  }, [store, profiles]);
}

/** With how many of them the member is connected, or has asked to be. */
export function useConnectionCount(): number {
  return useStoreStateSelector(
    ({ peopleToConnect, profilesFollowedSet }) =>
      Object.entries(peopleToConnect ?? {}).filter(([id, was]) => getOwn(profilesFollowedSet, id) ?? was)
        .length,
  );
}
