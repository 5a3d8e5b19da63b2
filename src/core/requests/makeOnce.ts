import { isUnanswered } from '@/core/api/ApiError';
import { dropUnsent, getUnsent, keepUnsent } from '@/core/storage/unsent';

import { waitAtMost } from './waitAtMost';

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
 * Makes a thing, such as `business/ida`, and never a second one because an answer got lost: it looks for what it made at
 * once, and again before another try, also when the member went away or the app was ended meanwhile.
 */
export function makeOnce<TMade, TBefore = null>(
  thing: string,
  making: Making<TMade, TBefore>,
): Promise<TMade> {
  const begun = running.get(thing) as Promise<TMade> | undefined;
  if (begun) return begun;
  const result = findOrMake(thing, making).finally(() => running.delete(thing));
  running.set(thing, result);
  return result;
}

async function findOrMake<TMade, TBefore>(
  thing: string,
  { make, before, find }: Making<TMade, TBefore>,
): Promise<TMade> {
  const found = await findMade(thing, find);
  if (found) return found;
  const key = getKey(thing);
  const attempt = (getUnsent(key) as Attempt<TBefore> | null) ?? { before };
  keepUnsent(key, attempt); // the app may be ended before the answer comes
  try {
    const made = await make();
    dropUnsent(key);
    return made;
  } catch (error) {
    const isLost = isUnanswered(error);
    const late = isLost ? await waitAtMost(find(attempt.before).catch(() => null)) : null;
    if (late || !isLost) dropUnsent(key);
    if (late) return late;
    throw error;
  }
}

/** What an earlier try made though its answer got lost: for who would look without trying again. */
export async function findMade<TMade, TBefore>(
  thing: string,
  find: Making<TMade, TBefore>['find'],
): Promise<TMade | null> {
  const attempt = getUnsent(getKey(thing)) as Attempt<TBefore> | null;
  const found = attempt && (await find(attempt.before));
  if (found) dropUnsent(getKey(thing));
  return found ?? null;
}

interface Attempt<TBefore> {
  readonly before: TBefore;
}

const getKey = (thing: string) => `made/${thing}`;
