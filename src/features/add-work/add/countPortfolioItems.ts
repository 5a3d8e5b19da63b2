import type { EditableWorkSetItem } from '../set/workSet';

/** How far the photos of a set have come. A failed one is incomplete, too. */
export function countPortfolioItems(items: readonly EditableWorkSetItem[]) {
  const count = (status: EditableWorkSetItem['status']) =>
    items.filter((item) => item.status === status).length;
  const failedItemCount = count('failed');
  const incompleteItemCount = items.length - count('synced');
  return {
    failedItemCount,
    incompleteItemCount,
    uploadingItemCount: incompleteItemCount - failedItemCount,
  };
}
