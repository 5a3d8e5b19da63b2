import { ApiError, isUnanswered, isUnauthenticated } from '@/core/api/ApiError';
import { isNotFoundError } from '@/core/errors';
import { reportError } from '@/core/tracking/reportError';

import { waitAtMost } from './waitAtMost';

/**
 * Sends what changes a record that others may have changed, closed or removed meanwhile. Where the service refuses, `refresh`
 * reads the record again before the refusal is told: the member sees how it stands by now, and the next try starts there.
 */
export async function sendOrRefresh<TResult>(
  send: () => Promise<TResult>,
  refresh: (() => unknown) | undefined,
): Promise<TResult> {
  try {
    return await send();
  } catch (error) {
    if (refresh && isRefusal(error)) await waitAtMost(runFollowUp(refresh));
    throw error;
  }
}

/** Whose session has run out is on their way out, and could read nothing again. */
const isRefusal = (error: unknown) =>
  error instanceof ApiError && !isUnanswered(error) && !isUnauthenticated(error);

/** For what follows a change, such as reading its record again: a failure there makes the change no failure. */
export async function runFollowUp(followUp: () => unknown): Promise<void> {
  try {
    await followUp();
  } catch (error) {
    reportError(error);
  }
}

/** Sends what somebody else may have done meanwhile: then a refusal says nothing, once a fresh look agrees. */
export async function sendUnlessDone(send: () => Promise<unknown>, isDone: () => Promise<boolean>) {
  try {
    await send();
  } catch (error) {
    if (!isRefusal(error) || !(await isDone())) throw error;
  }
}

/**
 * Removes a thing. "Not found" counts as done only once a fresh look agrees: an earlier try may have removed it, but somebody
 * may also have put another one in its place. `find` gives what is there, or nothing.
 */
export async function removeOnce(remove: () => Promise<unknown>, find: () => Promise<unknown>) {
  try {
    await remove();
  } catch (error) {
    if (!isNotFoundError(error)) throw error;
    if (await isThere(find)) throw error;
  }
}

async function isThere(find: () => Promise<unknown>): Promise<boolean> {
  try {
    return Boolean(await find());
  } catch (error) {
    if (isNotFoundError(error)) return false;
    throw error;
  }
}
