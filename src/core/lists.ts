import isDeepEqual from 'fast-deep-equal';

import { isRecord } from '@/core/errors';
import { copyKeyedRecord } from '@/core/store/keyedRecord';

/** The first item of each key, in the list's order. */
export function distinctBy<TItem>(
  items: readonly TItem[],
  getKey: (item: TItem) => string | number,
): TItem[] {
  const keys = new Set<string | number>();
  return items.filter((item) => {
    const key = getKey(item);
    return !keys.has(key) && keys.add(key);
  });
}

/** The list, with what says the same as before in its old identity, so that its row stays still. */
export function keepUnchanged<TItem>(before: readonly TItem[], items: readonly TItem[]): readonly TItem[] {
  const getId = (item: TItem) => (isRecord(item) ? item.id : item);
  const known = new Map(before.map((item) => [getId(item), item]));
  return items.map((item) => {
    const old = known.get(getId(item));
    return old !== undefined && isDeepEqual(old, item) ? old : item;
  });
}

/** The update's value when it has one, null and false included; else the fallback's. */
export function getWithFallback<TRecord extends object, TField extends keyof TRecord>(
  field: TField,
  update: Partial<TRecord>,
  fallback: TRecord,
): TRecord[TField] {
  const value = update[field];
  return value === undefined ? fallback[field] : (value as TRecord[TField]);
}

/** A copy for addresses and queries, without the fields that say nothing. */
export function removeFalsyValues<TRecord extends object>(
  record: TRecord,
  {
    fillWithUndefined = false,
    allowFalse = false,
  }: { fillWithUndefined?: boolean; allowFalse?: boolean } = {},
): Partial<TRecord> {
  const entries = Object.entries(record).flatMap(([name, value]): [string, unknown][] => {
    if (value || (allowFalse && value === false)) return [[name, value]];
    return fillWithUndefined ? [[name, undefined]] : [];
  });
  return Object.fromEntries(entries) as Partial<TRecord>;
}

export function groupBy<TItem>(
  items: readonly TItem[],
  getKey: (item: TItem) => string | number,
): Record<string, TItem[]> {
  const groups = copyKeyedRecord<TItem[]>(null);
  for (const item of items) (groups[getKey(item)] ??= []).push(item);
  return groups;
}

export function minBy<TItem>(items: readonly TItem[], getValue: (item: TItem) => number): TItem | undefined {
  return maxBy(items, (item) => -getValue(item));
}

export function maxBy<TItem>(items: readonly TItem[], getValue: (item: TItem) => number): TItem | undefined {
  let best: { item: TItem; value: number } | undefined;
  for (const item of items) {
    const value = getValue(item);
    if (!best || value > best.value) best = { item, value };
  }
  return best?.item;
}

/** The items in groups of one size; the last group may be smaller. */
export function splitIntoGroups<TItem>(items: readonly TItem[], size: number): TItem[][] {
  const groups: TItem[][] = [];
  for (let start = 0; start < items.length; start += size) groups.push(items.slice(start, start + size));
  return groups;
}

/** 0, 1, …, count - 1 */
export function range(count: number): number[] {
  return Array.from({ length: count }, (_, index) => index);
}

/** Brings the list itself into a random order. */
export function shuffle(items: unknown[]): void {
  shuffleWith(items, Math.random);
}

/** Brings the list itself into an order that depends on the seed alone. */
export function seededShuffle(seed: number, items: unknown[]): void {
  let state = Math.trunc(seed) | 0;
  shuffleWith(items, () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  });
}

/** The items of both lists, each item once. */
export function unionWith<TItem>(
  first: readonly TItem[],
  second: readonly TItem[],
  isEqual: (a: TItem, b: TItem) => boolean,
): TItem[] {
  const union: TItem[] = [];
  for (const item of [...first, ...second]) {
    if (!union.some((taken) => isEqual(taken, item))) union.push(item);
  }
  return union;
}

/** The items whose field contains the text, in any letter case. */
export function searchElementsByKey<TItem, TField extends keyof TItem>(
  items: readonly TItem[],
  field: TField,
  text: string,
): TItem[] {
  const search = text.trim().toLowerCase();
  return items.filter((item) =>
    String(item[field] ?? '')
      .toLowerCase()
      .includes(search),
  );
}

function shuffleWith(items: unknown[], random: () => number): void {
  for (let index = items.length - 1; index > 0; index--) {
    const other = Math.floor(random() * (index + 1));
    [items[index], items[other]] = [items[other], items[index]];
  }
}
