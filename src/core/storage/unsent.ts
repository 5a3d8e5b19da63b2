import { isRecord } from '@/core/errors';
import { createQueue } from '@/core/requests/createQueue';

import { getValue, removeValue, setValue } from './storage';

const KEY = 'unsent';

// A late change must not bring back what was dropped.
const inOrder = createQueue();

/**
 * Keeps on the device what a member made and the service doesn't have yet, by thing, such as `submission/7/info`. It
 * outlasts the running app, and leaves with the member.
 */
export function keepUnsent(thing: string, value: unknown): Promise<void> {
  return change((unsent) => ({ ...unsent, [thing]: value }));
}

/** It may be older than this version of the app: check before use. */
export async function getUnsent(thing: string): Promise<unknown> {
  const unsent = await inOrder(readAll);
  return Object.hasOwn(unsent, thing) ? unsent[thing] : null;
}

export function dropUnsent(thing: string): Promise<void> {
  return change(({ [thing]: _dropped, ...others }) => others);
}

export function dropAllUnsent(): Promise<void> {
  return change(() => ({}));
}

type Unsent = Readonly<Record<string, unknown>>;

/** A full or broken storage holds nothing up: the member's work is still on the screen. */
function change(getNext: (unsent: Unsent) => Unsent): Promise<void> {
  return inOrder(async () => {
    const unsent = getNext(await readAll());
    await (Object.keys(unsent).length > 0 ? setValue(KEY, unsent) : removeValue(KEY));
  }).catch((error: unknown) => console.warn('Unable to keep what is unsent', error));
}

async function readAll(): Promise<Unsent> {
  const unsent = await getValue(KEY).catch(() => null);
  return isRecord(unsent) ? unsent : {};
}
