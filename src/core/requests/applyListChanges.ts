import isDeepEqual from 'fast-deep-equal';

/** A stored list, without what a member took out of the list as they knew it, and with what they added. */
export function applyListChanges<TItem>(
  stored: readonly TItem[],
  before: readonly TItem[],
  after: readonly TItem[],
): TItem[] {
  return [
    ...stored.filter((item) => after.includes(item) || !before.includes(item)),
    ...after.filter((item) => !before.includes(item) && !stored.includes(item)),
  ];
}

type TypedList = readonly string[] | string | null | undefined;

/** The same for a list that a member sees, and types, as words with commas. Without news it stays as it was typed. */
export function applyTypedListChanges<TTyped extends TypedList>(
  stored: readonly string[],
  before: TypedList,
  typed: TTyped,
): TTyped | string | null {
  const known = toList(before);
  if (isDeepEqual(stored, known)) return typed;
  return applyListChanges(stored, known, toList(typed)).join(', ') || null;
}

const toList = (typed: TypedList): readonly string[] =>
  typeof typed === 'string'
    ? typed
        .split(',')
        .map((word) => word.trim())
        .filter(Boolean)
    : (typed ?? []);
