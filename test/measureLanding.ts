import { range } from '@/core/lists';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import { addWorksToCollectionStoreState } from '@/domain/works/workCollectionStore';

import { createWork } from './works';

const PAGE = 50;
const RUNS = 15;

/**
 * How long a page of 50 works takes to reach a feed that already holds `count` of them, in milliseconds: the best of
 * several, for in the others the machine was busy.
 */
export function measureLanding(count: number): number {
  const store = createStore(getEmptyStoreState());
  const land = (position: number, size: number) => {
    const newWorks = range(size).map((index) => createWork({ id: position + index }));
    const start = performance.now();
    store.setState((prevState) =>
      addWorksToCollectionStoreState({
        prevState,
        collectionId: 'feed/popular/',
        newWorks,
        newEntries: newWorks.map(() => null),
        position,
        complete: false,
      }),
    );
    return performance.now() - start;
  };

  land(0, count);
  return Math.min(...range(RUNS).map((run) => land(count + run * PAGE, PAGE)));
}
