import { makeOnce } from '@/core/requests/makeOnce';

interface Addition<TRecord, TAdded> {
  /** The list that it belongs to. */
  readonly fetchList: () => Promise<readonly TRecord[]>;
  readonly isSame: (record: TRecord) => boolean;
  readonly add: () => Promise<TAdded>;
}

/** Adds a record to a list of the service, and never a second one because an answer got lost. */
export async function addOnce<TRecord extends { readonly id: number }, TAdded>(
  thing: string,
  { fetchList, isSame, add }: Addition<TRecord, TAdded>,
): Promise<TRecord | TAdded> {
  const list = await fetchList();
  return makeOnce<TRecord | TAdded, readonly number[]>(thing, {
    before: list.map(({ id }) => id),
    find: async (before) => list.find((record) => !before.includes(record.id) && isSame(record)),
    make: add,
  });
}
