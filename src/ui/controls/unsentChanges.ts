import isDeepEqual from 'fast-deep-equal';

import { isRecord } from '@/core/errors';
import { dropUnsent, getUnsent, keepUnsent } from '@/core/storage/unsent';

type Values = Record<string, unknown>;

/** Keeps what was changed in a form on the device, with what stood there before. Files stay out. */
export function keepChanges(thing: string, defaultValues: Values, values: Values): void {
  const changes = Object.entries(values).flatMap(([name, value]) => {
    const before = defaultValues[name] ?? null;
    const isKept = isPlain(value) && isPlain(before) && !isDeepEqual(value ?? null, before);
    return isKept ? [{ name, value: value ?? null, before }] : [];
  });
  if (changes.length > 0) keepUnsent(thing, changes);
  else dropUnsent(thing);
}

/**
 * The values with what an earlier visit changed. What was changed elsewhere since then counts more: for a value as a whole,
 * such as an amount with its currency, but field by field for those that `divided` names.
 */
export function restoreChanges(
  thing: string,
  defaultValues: Values,
  divided: readonly string[] = [],
): Values {
  const changes = getUnsent(thing);
  const values = { ...defaultValues };
  for (const change of Array.isArray(changes) ? (changes as unknown[]) : []) {
    if (!isRecord(change) || typeof change.name !== 'string') continue;
    const { name, value, before } = change;
    const stored = defaultValues[name] ?? null;
    if (!isPlain(value)) continue;
    if (isDeepEqual(stored, before)) values[name] = value;
    else if (divided.includes(name) && isRecord(value)) values[name] = restoreFields(value, before, stored);
  }
  return values;
}

function restoreFields(value: Values, before: unknown, stored: unknown): Values {
  const known = isRecord(before) ? before : {};
  const latest = isRecord(stored) ? stored : {};
  const isAsBefore = (field: string) => isDeepEqual(latest[field] ?? null, known[field] ?? null);
  const choose = (field: string) => [field, isAsBefore(field) ? value[field] : latest[field]];
  return Object.fromEntries(Object.keys(value).map(choose)) as Values;
}

/** Storage gives it back as it was. */
function isPlain(value: unknown): boolean {
  if (Array.isArray(value)) return value.every(isPlain);
  if (!isRecord(value)) return typeof value !== 'function';
  return Object.getPrototypeOf(value) === Object.prototype && Object.values(value).every(isPlain);
}
