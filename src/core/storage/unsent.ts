import isDeepEqual from 'fast-deep-equal';
import { useSyncExternalStore } from 'react';

import { createListeners } from '@/core/createListeners';
import { isRecord } from '@/core/errors';
import { copyKeyedRecord, getOwn, type KeyedRecord } from '@/core/store/keyedRecord';
import { getAppState, onAppState } from '@/platform/appState';

import { getValue, removeValue, setValue } from './storage';

const KEY = 'unsent';

/** Typing goes on for a while: the device need not write every key. */
const PAUSE_MS = 300;

/** The oldest things make room. */
const MOST_THINGS = 100;

type Things = KeyedRecord<unknown>;

/** By the member's id, then by thing. */
let thingsByMember: KeyedRecord<Things> = {};
let memberId: number | null = null;
const { subscribe, tell } = createListeners();
const owner = createListeners();

/** Reads what earlier runs of the app left; the first screen waits for it. */
export async function loadUnsent(): Promise<void> {
  const stored = await getValue(KEY).catch(() => null);
  if (!isRecord(stored)) return;
  const members = Object.entries(stored).filter((entry): entry is [string, Things] => isRecord(entry[1]));
  thingsByMember = copyKeyedRecord({ ...Object.fromEntries(members), ...thingsByMember });
  tell();
}

/** From now on it is this member who writes: nobody sees what others left here. */
export function setUnsentOwner(id: number | null): void {
  if (id === memberId) return;
  memberId = id;
  owner.tell();
  tell();
}

/** For what holds unsent things in memory: they are not the next member's. */
export const onUnsentOwner = owner.subscribe;

/**
 * What the member wrote or made and the service doesn't have yet, by thing, such as `submission/7/info`; null if nothing.
 * It outlasts the running app and a login that ran out. It may be older than this version of the app: check before use.
 */
export function getUnsent(thing: string): unknown {
  return getOwn(getOwn(thingsByMember, memberId ?? ''), thing) ?? null;
}

/** Keeps it until it is dropped or the member logs out. It has to be plain data. */
export function keepUnsent(thing: string, value: unknown): void {
  if (memberId === null || isDeepEqual(getUnsent(thing), value)) return;
  const { [thing]: _older, ...others } = getOwn(thingsByMember, memberId) ?? {};
  const newest = Object.entries(others).slice(1 - MOST_THINGS);
  setThings(memberId, copyKeyedRecord(Object.fromEntries([...newest, [thing, value]])));
}

export function dropUnsent(thing: string): void {
  if (memberId === null || getUnsent(thing) === null) return;
  const { [thing]: _dropped, ...others } = getOwn(thingsByMember, memberId) ?? {};
  setThings(memberId, copyKeyedRecord(others));
}

/** The member chose to leave. */
export function dropAllUnsentOf(id: number): void {
  setThings(id, null);
  write();
}

export interface UnsentText {
  readonly get: () => string;
  readonly set: (text: string) => void;
}

/** The unsent text for one place. */
export function getUnsentText(place: string): UnsentText {
  const thing = `text/${place}`;
  return {
    get() {
      const text = getUnsent(thing);
      return typeof text === 'string' ? text : '';
    },
    set(text) {
      if (text) keepUnsent(thing, text);
      else dropUnsent(thing);
    },
  };
}

/** The text as it is now, or what `select` takes from it; it may also change while the view only watches. */
export function useUnsentText({ get }: Pick<UnsentText, 'get'>): string;
export function useUnsentText<T>({ get }: Pick<UnsentText, 'get'>, select: (text: string) => T): T;
export function useUnsentText({ get }: Pick<UnsentText, 'get'>, select?: (text: string) => unknown): unknown {
  return useSyncExternalStore(subscribe, () => (select ? select(get()) : get()));
}

function setThings(id: number, things: Things | null) {
  const { [id]: _before, ...others } = thingsByMember;
  const hasAny = things !== null && Object.keys(things).length > 0;
  thingsByMember = copyKeyedRecord(hasAny ? { ...others, [id]: things } : others);
  timer ??= setTimeout(write, PAUSE_MS);
  if (getAppState() !== 'active') write(); // it may be ended at any moment
  tell();
}

let timer: ReturnType<typeof setTimeout> | null = null;
let writing: Promise<void> = Promise.resolve();

/** A full or broken storage holds nothing up: the member's work is still on the screen. */
function write() {
  if (timer) clearTimeout(timer);
  timer = null;
  writing = writing
    .then(() => (Object.keys(thingsByMember).length > 0 ? setValue(KEY, thingsByMember) : removeValue(KEY)))
    .catch((error: unknown) => console.warn('Unable to keep what is unsent', error));
}

onAppState((state) => {
  if (state !== 'active' && timer) write();
});
