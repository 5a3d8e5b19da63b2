import { range } from '@/core/lists';
import { createStore } from '@/core/store';
import { getEmptyStoreState } from '@/core/storeState';
import { addWorksToCollectionStoreState } from '@/features/feed/workCollectionStore';

import { createWork } from './works';

const PAGE = 50;
const RUNS = 15;

/** How long a page of 50 works takes to reach a feed that already holds `count` of them: the median, in milliseconds. */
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
  const times = range(RUNS).map((run) => land(count + run * PAGE, PAGE));
  return times.sort((a, b) => a - b)[Math.floor(RUNS / 2)]!;
}
