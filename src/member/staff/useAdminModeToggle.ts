import { useEffect, useState } from 'react';

import { createListeners } from '@/core/createListeners';
import { isRecord } from '@/core/errors';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { getValue, setValue } from '@/core/storage/storage';
import { isStaffAdmin } from '@/domain/profile/permissions';

const STORAGE_KEY = 'pelgra-admin-mode';

/** Every view that shows the staff's tools hears of a change. */
const { subscribe, tell } = createListeners<[adminMode: boolean]>();

function changeAdminMode(adminMode: boolean) {
  setValue(STORAGE_KEY, { adminMode }).catch((error: unknown) =>
    console.log('Unable to store admin mode', error),
  );
  tell(adminMode);
}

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
    const end = subscribe((changed) => {
      isCurrent = false; // what was stored before says nothing any more
      setAdminMode(changed);
    });
    getValue(STORAGE_KEY).then(
      (value: unknown) => isCurrent && setAdminMode(isRecord(value) && value.adminMode === true),
      (error: unknown) => console.log('Unable to read admin mode', error),
    );
    return () => {
      isCurrent = false;
      end();
    };
  }, [isStaff]);

  if (!isStaff) return [null, null];
  return [adminMode, () => changeAdminMode(!adminMode)];
}
