import { isUnanswered } from '@/core/api/ApiError';
import { dropUnsent, getUnsent, keepUnsent } from '@/core/storage/unsent';

interface Making<TMade, TBefore> {
  /** The request that makes it. */
  readonly make: () => Promise<TMade>;
  /** What tells it apart from others that were there before; plain data. */
  readonly before: TBefore;
  /** What an earlier try made, if it did, among what the service has now. */
  readonly find: (before: TBefore) => Promise<TMade | null | undefined>;
}

const running = new Map<string, Promise<unknown>>();

/**
 * Makes a thing, such as `business/ida`, and never a second one because an answer got lost: before another try it looks for
 * what the first one made, also when the member went away or the app was ended meanwhile.
 */
export function makeOnce<TMade, TBefore = null>(
  thing: string,
  making: Making<TMade, TBefore>,
): Promise<TMade> {
  const begun = running.get(thing) as Promise<TMade> | undefined;
  if (begun) return begun;
  const result = findOrMake(`made/${thing}`, making).finally(() => running.delete(thing));
  running.set(thing, result);
  return result;
}

async function findOrMake<TMade, TBefore>(
  key: string,
  { make, before, find }: Making<TMade, TBefore>,
): Promise<TMade> {
  const lost = getUnsent(key) as { readonly before: TBefore } | null;
  const found = lost && (await find(lost.before));
  if (found) {
    dropUnsent(key);
    return found;
  }
  keepUnsent(key, lost ?? { before }); // the app may be ended before the answer comes
  try {
    const made = await make();
    dropUnsent(key);
    return made;
  } catch (error) {
    if (!isUnanswered(error)) dropUnsent(key);
    throw error;
  }
}
