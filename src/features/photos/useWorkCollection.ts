import { useState } from 'react';

import { shallowEqual, useStoreStateSelector } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';
import type { Work } from '@/domain/works/work';
import {
  getCollectionInfoFromStoreState,
  getCollectionWorksFromStoreState,
  type WorkCollectionInfo,
} from '@/domain/works/workCollectionStore';

interface WorkCollectionView extends WorkCollectionInfo {
  readonly works: readonly Work[] | null;
  /** The store still answers for the collection shown before. */
  readonly stale: boolean;
}

interface WorkWindow {
  readonly startIndex?: number;
  readonly endIndex?: number;
}

/** A collection as a view sees it, whole or from one place to another. */
export function useWorkCollection(
  collectionId: string,
  { startIndex, endIndex }: WorkWindow = {},
): WorkCollectionView {
  // A detail screen moves the focus while the feed is below it: the feed has to follow.
  const info = useStoreStateSelector(
    (state) => getCollectionInfoFromStoreState(state, collectionId),
    shallowEqual,
    { unsubscribeOnBlur: false },
  );
  const [selectWorks] = useState(createWorksSelector);
  const works = useStoreStateSelector(
    (state) => selectWorks(state, collectionId, startIndex, endIndex),
    shallowEqual,
  );
  return { ...info, works, stale: info.id !== collectionId };
}

/** Thousands of works are looked up again only after a write that touched works or this list. */
function createWorksSelector() {
  let lastKey: readonly unknown[] = [];
  let lastWorks: readonly Work[] | null = null;

  return (state: StoreState, collectionId: string, startIndex?: number, endIndex?: number) => {
    const slugs = state.workCollectionsById?.[collectionId]?.slugs;
    const key = [state.worksBySlug, slugs, startIndex, endIndex];
    if (lastKey.length === 0 || key.some((part, index) => part !== lastKey[index])) {
      lastKey = key;
      lastWorks = getCollectionWorksFromStoreState(state, collectionId, startIndex, endIndex);
    }
    return lastWorks;
  };
}
