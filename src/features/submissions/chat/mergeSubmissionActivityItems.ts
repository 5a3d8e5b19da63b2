import { distinctBy } from '@/core/lists';

interface DatedItem {
  readonly id: number;
  readonly dateCreated: number;
}

interface ItemPages<TItem> {
  readonly prevData?: readonly TItem[] | null;
  readonly nextData: readonly TItem[];
}

/** Both lists as one, newest first. An item that is held already keeps its record, so that its row stays still. */
export function mergeSubmissionActivityItems<TItem extends DatedItem>({
  prevData,
  nextData,
}: ItemPages<TItem>): TItem[] {
  const items = distinctBy([...(prevData ?? []), ...nextData], ({ id }) => id);
  return items.sort((a, b) => b.dateCreated - a.dateCreated);
}
