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
