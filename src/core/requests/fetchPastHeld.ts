interface PastHeldOptions<TItem, TPage> {
  readonly held: readonly TItem[];
  /** The last item of the page before. */
  readonly lastItem: TItem;
  readonly limit: number;
  readonly fetchAfter: (item: TItem) => Promise<TPage>;
}

/**
 * The next page of a list whose refresh keeps what was loaded further down: pages that are there already are passed over,
 * since a list that does not grow would ask for no more.
 */
export async function fetchPastHeld<
  TItem extends { readonly id: number },
  TPage extends { readonly data: readonly TItem[] },
>({ held, lastItem, limit, fetchAfter }: PastHeldOptions<TItem, TPage>): Promise<TPage> {
  const heldIds = new Set(held.map(({ id }) => id));
  let page = await fetchAfter(lastItem);
  while (page.data.length >= limit && page.data.every(({ id }) => heldIds.has(id))) {
    page = await fetchAfter(page.data.at(-1)!);
  }
  return page;
}
