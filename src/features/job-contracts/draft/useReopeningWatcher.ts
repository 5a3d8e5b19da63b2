import { useEffect, useEffectEvent } from 'react';

import type { JobPost } from '@/domain/jobs/jobPost';
import { useIsFocused } from '@/navigation/focus';

const CHECK_INTERVAL_MS = 20_000;

/** Looks whether a job takes applications again: the news of that only reach those who have applied. */
export function useReopeningWatcher({ status }: Pick<JobPost, 'status'>, onRefresh: () => unknown): void {
  const isWaiting = useIsFocused() && status === 'applicationsClosed';
  const refresh = useEffectEvent(() => void onRefresh());
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setInterval(() => refresh(), CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [isWaiting]);
}
