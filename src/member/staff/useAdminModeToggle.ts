import { useEffect, useState } from 'react';

import { isRecord } from '@/core/errors';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { getValue, setValue } from '@/core/storage/storage';
import { isStaffAdmin } from '@/domain/profile/permissions';

type Listener = (value: unknown) => void;

/** A stored value whose changes reach every view that reads it. */
class StorageListener {
  private readonly listeners = new Set<Listener>();

  constructor(private readonly storageKey: string) {}

  addListener(listener: Listener): () => void {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  }

  setValue(value: unknown) {
    setValue(this.storageKey, value).catch((error: unknown) =>
      console.log('Unable to store admin mode', error),
    );
    this.listeners.forEach((listener) => listener(value));
  }

  getValue(): Promise<unknown> {
    return getValue(this.storageKey);
  }
}

const storage = new StorageListener('pelgra-admin-mode');

/**
 * Whether the staff's tools show, and the function that turns them on and off. Both are null for everyone else; the
 * state is null too until the device's last choice is known.
 */
export function useAdminModeToggle(): readonly [boolean | null, (() => void) | null] {
  const session = useSessionOrNull();
  const isStaff = session !== null && isStaffAdmin(session);
  const [adminMode, setAdminMode] = useState<boolean | null>(null);

  useEffect(() => {
    if (!isStaff) return undefined;
    let isCurrent = true;
    const read: Listener = (value) => setAdminMode(isRecord(value) && value.adminMode === true);
    const end = storage.addListener((value) => {
      isCurrent = false; // what was stored before says nothing any more
      read(value);
    });
    storage.getValue().then(
      (value) => isCurrent && read(value),
      (error: unknown) => console.log('Unable to read admin mode', error),
    );
    return () => {
      isCurrent = false;
      end();
    };
  }, [isStaff]);

  if (!isStaff) return [null, null];
  return [adminMode, () => storage.setValue({ adminMode: !adminMode })];
}
