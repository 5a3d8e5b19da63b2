import { isRecord } from '@/core/errors';

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 300_000;

interface Change {
  readonly send: () => Promise<unknown>;
  /** False once the member has thought better of it, or has left. */
  readonly isWanted: () => boolean;
}

/**
 * For a change that shows as made, when its request failed. If that was for want of a network, it is sent again, after
 * longer and longer pauses.
 */
export function retryWhileWanted(error: unknown, change: Change, pause = FIRST_PAUSE_MS) {
  if (!isRecord(error) || error.name !== 'ApiNetworkError' || pause > LONGEST_PAUSE_MS) return;
  setTimeout(() => {
    if (!change.isWanted()) return;
    change.send().catch((next: unknown) => retryWhileWanted(next, change, 2 * pause));
  }, pause);
}
