import isDeepEqual from 'fast-deep-equal';

/**
 * Maps whose keys come from outside. A plain object also answers to "constructor" and "__proto__"; these maps hold what
 * was put in and nothing else.
 */
export type KeyedRecord<TEntry> = { readonly [key: string]: TEntry };

/** What keyed maps inherit: enough to be printed and compared. */
const keyedPrototype = Object.seal(
  Object.create(null, {
    toString: getPlainProperty('toString'),
    valueOf: getPlainProperty('valueOf'),
  }) as object,
);

/** The entry of a key, and never something that the object inherited. */
export function getOwn<TEntry>(
  record: KeyedRecord<TEntry> | null | undefined,
  key: string | number,
): TEntry | undefined {
  return record && Object.hasOwn(record, key) ? record[key] : undefined;
}

/** A map to write into, with the entries of another one; any text may be a key of it. */
export function copyKeyedRecord<TEntry>(
  record: KeyedRecord<TEntry> | null | undefined,
): Record<string, TEntry> {
  return makeKeyedRecord({ ...record });
}

/** A map with these entries in it. What says the same as before keeps its identity, and so does a map without news. */
export function putEntries<TEntry>(
  record: KeyedRecord<TEntry> | null | undefined,
  entries: readonly TEntry[],
  keyOf: (entry: TEntry) => string | number,
): KeyedRecord<TEntry> {
  const changed = entries.filter((entry) => !isDeepEqual(getOwn(record, keyOf(entry)), entry));
  if (record && changed.length === 0) return record;
  const updated = copyKeyedRecord(record);
  for (const entry of changed) updated[keyOf(entry)] = entry;
  return updated;
}

/** Takes from a new object all that it would answer to without holding it. */
export function makeKeyedRecord<TRecord extends object>(record: TRecord): TRecord {
  return Object.getPrototypeOf(record) === Object.prototype && Object.isExtensible(record)
    ? (Object.setPrototypeOf(record, keyedPrototype) as TRecord)
    : record;
}

function getPlainProperty(name: 'toString' | 'valueOf'): PropertyDescriptor {
  return Object.getOwnPropertyDescriptor(Object.prototype, name)!;
}
