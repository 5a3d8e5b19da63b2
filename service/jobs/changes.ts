import type { UpdatedValues } from '@/domain/jobs/jobPost';

/** Every change has a millisecond of its own, so that histories keep their order. */
export const nextDate = (changes: readonly { readonly dateCreated: number }[], now = Date.now()) =>
  Math.max(now, (changes.at(-1)?.dateCreated ?? 0) + 1);

/** What differs, as change logs tell it. */
export function compare(
  before: Readonly<Record<string, unknown>>,
  after: Readonly<Record<string, unknown>>,
): UpdatedValues {
  const changed = Object.keys(after).filter(
    (field) => JSON.stringify(before[field] ?? null) !== JSON.stringify(after[field] ?? null),
  );
  return Object.fromEntries(
    changed.map((field) => [field, { oldValue: before[field] ?? null, newValue: after[field] ?? null }]),
  );
}
