import { useEffect, useRef, useState } from 'react';

import { isRecord } from '@/core/errors';
import { getValue, setValue } from '@/core/storage/storage';
import type { JobContract } from '@/domain/jobs/jobContract';

const STORAGE_KEY = 'jobContractConfetti';

/** True the first time that this device shows a contract as accepted, and for as long as the view is there. */
export function useAcceptanceConfetti({ id, status }: Pick<JobContract, 'id' | 'status'>): boolean {
  const [isOn, setIsOn] = useState(false);
  const hasChecked = useRef(false);

  useEffect(() => {
    if (status !== 'accepted_by_both' || hasChecked.current) return;
    hasChecked.current = true;
    void markCelebrated(id).then(setIsOn, () => {});
  }, [id, status]);

  return isOn;
}

/** False when it was celebrated before. */
async function markCelebrated(id: number): Promise<boolean> {
  const celebrated = (await getValue(STORAGE_KEY)) ?? {};
  if (!isRecord(celebrated) || Array.isArray(celebrated) || celebrated[id] === true) return false;
  setValue(STORAGE_KEY, { ...celebrated, [id]: true }).catch(() => {}); // it is celebrated again next time
  return true;
}
