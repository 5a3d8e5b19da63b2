import isDeepEqual from 'fast-deep-equal';

import { isRecord } from '@/core/errors';
import { dropUnsent, getUnsent, keepUnsent } from '@/core/storage/unsent';

type Values = Record<string, unknown>;

/** Keeps what was changed in a form on the device, with what stood there before. Files and records stay out. */
export function keepChanges(thing: string, defaultValues: Values, values: Values): void {
  const changes = Object.entries(values).flatMap(([name, value]) => {
    const before = defaultValues[name] ?? null;
    const isKept = isPlain(value) && isPlain(before) && !isDeepEqual(value ?? null, before);
    return isKept ? [{ name, value: value ?? null, before }] : [];
  });
  if (changes.length > 0) keepUnsent(thing, changes);
  else dropUnsent(thing);
}

/** The values with what an earlier visit changed. What was changed elsewhere since then counts more. */
export function restoreChanges(thing: string, defaultValues: Values): Values {
  const changes = getUnsent(thing);
  const values = { ...defaultValues };
  for (const change of Array.isArray(changes) ? (changes as unknown[]) : []) {
    if (!isRecord(change) || typeof change.name !== 'string') continue;
    const { name, value, before } = change;
    if (isPlain(value) && isDeepEqual(defaultValues[name] ?? null, before)) values[name] = value;
  }
  return values;
}

const isPlain = (value: unknown): boolean =>
  Array.isArray(value)
    ? value.every(isPlain)
    : value == null || !['object', 'function'].includes(typeof value);
