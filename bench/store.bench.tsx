// @vitest-environment happy-dom
import { renderHook } from '@testing-library/react';

import { range } from '@/core/lists';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import { addWorksToCollectionStoreState } from '@/domain/works/workCollectionStore';
import { getMinMaxRenderIndexes, getWorksWithLayout } from '@/features/feed/grid/workFeedLayout';
import { useWorkCollection } from '@/features/photos/useWorkCollection';

import { AppProviders } from '../test/AppProviders';
import { measureLanding } from '../test/measureLanding';
import { createWork } from '../test/works';
import { note, timeRun } from './figures';

const COUNT = 10_000;
const works = range(COUNT).map((id) => createWork({ id, height: 800 + (id % 7) * 200 }));

test('a page of photos lands in a long feed', () => {
  note('50 photos landing among 10,000', measureLanding(COUNT), 25, 'ms');
});

test('the grid finds the photos in sight', () => {
  const { worksWithLayout, totalHeight } = getWorksWithLayout({ works, numCols: 3, containerWidth: 390 });
  const place = { worksWithLayout, containerTop: 100, containerHeight: 844, renderThreshold: 844 };
  const time = timeRun((run) => {
    getMinMaxRenderIndexes({ ...place, scrollTop: (totalHeight * run) / 1000 });
  });
  note('finding the photos in sight among 10,000', time, 0.1, 'ms');
});

test('a feed has little to do with what others write into the store', () => {
  const store = createStore(getEmptyStoreState());
  const collectionId = 'feed/popular/';
  store.setState((prevState) =>
    addWorksToCollectionStoreState({ prevState, collectionId, newWorks: works, position: 0, complete: true }),
  );
  renderHook(() => useWorkCollection(collectionId), {
    wrapper: ({ children }) => (
      <AppProviders apiClient={{} as never} session={{}} store={store}>
        {children}
      </AppProviders>
    ),
  });
  const time = timeRun(() => store.setState({ listsById: {} }));
  note('a write that touches no photo, for each feed', time, 0.05, 'ms');
});
