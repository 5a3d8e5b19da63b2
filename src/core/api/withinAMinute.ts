const LONGEST_WAIT_MS = 60_000;

/**
 * After a minute no answer will come: the connection was lost on the way. The phone itself would wait for ever, and let
 * no more than five such requests be under way.
 */
export async function withinAMinute<T>(ask: (signal: AbortSignal) => Promise<T>): Promise<T> {
  const stopper = new AbortController();
  // `AbortSignal.timeout` would keep its timer, and the answer with it, until the minute is over.
  const timer = setTimeout(() => stopper.abort(), LONGEST_WAIT_MS);
  try {
    return await ask(stopper.signal);
  } finally {
    clearTimeout(timer);
  }
}
