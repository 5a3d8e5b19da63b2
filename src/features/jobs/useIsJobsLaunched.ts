import { useEffect, useState } from 'react';

import { getJobsLaunchDate } from '@/core/settings/config';

const CHECK_INTERVAL_MS = 60_000;

const isLaunched = () => Date.now() >= getJobsLaunchDate();

/** Whether the job board is open yet. It turns true by itself while the app runs. */
export function useIsJobsLaunched(): boolean {
  const [launched, setLaunched] = useState(isLaunched);

  useEffect(() => {
    if (launched) return undefined;
    const timer = setInterval(() => setLaunched(isLaunched()), CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [launched]);

  return launched;
}
