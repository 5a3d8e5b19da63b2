import { useEffect } from 'react';

import { copyKeyedRecord, getOwn, type KeyedRecord } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';
import type { Work } from '@/domain/works/work';

declare module '@/core/store/storeState' {
  interface StoreState {
    /** Every work that a new member was shown to love, by slug, and whether its heart says nothing. */
    readonly worksToLove?: KeyedRecord<boolean> | null;
  }
}

/**
 * How many works the member loves: those of the first page, and what they change from then on, also on an earlier visit.
 * What further pages bring with a heart was loved before.
 */
export function useLoveCount(works: readonly Pick<Work, 'slug' | 'loved'>[] | null | undefined): number {
  const store = useStore();
  useEffect(() => {
    store.setState(({ worksToLove }) => {
      const added = works?.filter(({ slug }) => getOwn(worksToLove, slug) === undefined) ?? [];
      if (added.length === 0) return null;
      const known = copyKeyedRecord(worksToLove);
      for (const { slug, loved } of added) known[slug] = Boolean(worksToLove && loved);
      return { worksToLove: known };
    });
  }, [store, works]);
  return useStoreStateSelector(({ worksBySlug, worksToLove }) =>
    Object.entries(worksToLove ?? {}).reduce(
      (count, [slug, saysNothing]) =>
        count + Number(Boolean(getOwn(worksBySlug, slug)?.loved)) - Number(saysNothing),
      0,
    ),
  );
}
