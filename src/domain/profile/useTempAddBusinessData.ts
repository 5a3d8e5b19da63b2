import { useEffect, useEffectEvent } from 'react';

import { InvariantError, isRecord } from '@/core/errors';
import { change } from '@/core/requests/changes';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { getValue, setValue } from '@/core/storage/storage';
import { copyKeyedRecord, getOwn, type KeyedRecord } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';
import { getFieldChanges } from '@/ui/controls/fieldRules';

import {
  EMPTY_TEMP_ADD_BUSINESS_DATA,
  type TempAddBusinessData,
  tempAddBusinessFields,
} from './tempAddBusinessData';

declare module '@/core/store/storeState' {
  interface StoreState {
    /** As the device keeps them, by the key there; null is one that it could not read. */
    readonly businessDraftsByKey?: KeyedRecord<TempAddBusinessData | null> | null;
  }
}

const KEY_START = 'pelgraAddProfileWizardTempBusinessData_';

/** What the member has said about a new organisation, kept on the device until it is created. */
export function useTempAddBusinessData() {
  const session = useSession();
  const store = useStore();
  const key = isLoggedIn(session) ? `${KEY_START}${session.profile.id}` : null;
  const data = useStoreStateSelector((state) => getOwn(state.businessDraftsByKey, key ?? ''));

  const show = (draftKey: string, draft: TempAddBusinessData | null) =>
    store.setState((state) => {
      const businessDraftsByKey = copyKeyedRecord(state.businessDraftsByKey);
      businessDraftsByKey[draftKey] = draft;
      return { businessDraftsByKey };
    });
  const read = async (draftKey: string): Promise<TempAddBusinessData> => {
    const stored = await getValue(draftKey);
    return { ...EMPTY_TEMP_ADD_BUSINESS_DATA, ...(isRecord(stored) && stored) };
  };
  /** Each change goes on top of what the device has by then: another step may have written there. */
  const setData = async (changes: Partial<TempAddBusinessData>) => {
    if (!key) return;
    await change(key, async () => {
      const before = await read(key);
      const draft = { ...before, ...getFieldChanges(tempAddBusinessFields, before, changes) };
      show(key, draft);
      await setValue(key, draft);
    });
  };
  const refreshFromStorage = async (): Promise<TempAddBusinessData> => {
    if (!key) throw new InvariantError('Missing temp business info ');
    return change(key, async () => {
      const draft = await read(key);
      show(key, draft);
      return draft;
    });
  };

  const isLoaded = key !== null && data !== undefined;
  const load = useEffectEvent(() => {
    if (key && !isLoaded) refreshFromStorage().catch(() => show(key, null));
  });
  useEffect(() => load(), [key, isLoaded]);

  return {
    data: data ?? null,
    /** Also when the device could not read it. */
    isLoaded,
    setData,
    clearData: (addedSlug: string | null) => setData({ ...EMPTY_TEMP_ADD_BUSINESS_DATA, addedSlug }),
    refreshFromStorage,
  };
}
