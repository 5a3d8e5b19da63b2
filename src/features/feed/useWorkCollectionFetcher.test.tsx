import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';

import { FeatureFlagProvider } from '@/core/featureFlags';
import { createStore } from '@/core/store';
import { getEmptyStoreState } from '@/core/storeState';
import type { Work } from '@/features/work/work';

import { AppProviders } from '../../../test/AppProviders';
import { createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { useWorkCollectionFetcher } from './useWorkCollectionFetcher';
import type { WorkCollectionFetchParams, WorkCollectionPage } from './workCollection';
import { invalidateWorkCollectionStoreState } from './workCollectionStore';

const createWorks = (offset: number, count: number) =>
  Array.from(
    { length: count },
    (_, index) => ({ slug: `w${offset + index}`, credits: [] }) as Partial<Work> as Work,
  );

/** A list whose pages come when the test says so. */
function createSource() {
  const requests: {
    params: WorkCollectionFetchParams;
    answer: (page: WorkCollectionPage | Error) => Promise<void>;
  }[] = [];
  const fetchWorks = (_: unknown, params: WorkCollectionFetchParams) =>
    new Promise<WorkCollectionPage>((resolve, reject) => {
      const answer = (page: WorkCollectionPage | Error) =>
        act(async () => (page instanceof Error ? reject(page) : resolve(page)));
      requests.push({ params, answer });
    });
  return { requests, fetchWorks };
}

async function renderFetcher(
  source: ReturnType<typeof createSource>,
  store = createStore(getEmptyStoreState()),
) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AppProviders apiClient={new PretendApi()} session={createSession()} store={store}>
      <FeatureFlagProvider>{children}</FeatureFlagProvider>
    </AppProviders>
  );
  const useFetcher = (excludeSensitiveContent: boolean) =>
    useWorkCollectionFetcher({
      collectionId: 'list/a',
      fetchWorks: source.fetchWorks,
      excludeSensitiveContent,
    });
  const view = renderHook(useFetcher, { initialProps: false, wrapper });
  await act(async () => {});
  return { ...view, store };
}

test('pages follow each other until the list ends; a failed one is asked for again', async () => {
  const source = createSource();
  const { result } = await renderFetcher(source);
  await source.requests[0]!.answer({ works: createWorks(0, 25) });
  act(() => result.current.fetchMore());
  act(() => result.current.fetchMore()); // one page at a time
  await source.requests[1]!.answer(new Error('offline'));
  expect(result.current.error?.message).toBe('offline');

  act(() => result.current.fetchMore());
  await source.requests[2]!.answer({ works: createWorks(25, 3) });
  act(() => result.current.fetchMore());
  expect(source.requests.map(({ params }) => [params.offset, params.limit])).toEqual([
    [0, 25],
    [25, 50],
    [25, 50],
  ]);
  expect(result.current).toMatchObject({ complete: true, loaded: true, error: null });
  expect(result.current.works).toHaveLength(28);
});

test('another choice starts over, and the answer to the last one comes too late', async () => {
  const source = createSource();
  const { result, rerender } = await renderFetcher(source);
  rerender(true);
  await source.requests[0]!.answer({ works: createWorks(0, 2) });
  expect(result.current.works).toBeNull();
  await source.requests[1]!.answer({ works: createWorks(0, 1) });
  expect(result.current.works).toHaveLength(1);
});

test('what the store holds is enough until it is invalidated', async () => {
  const first = createSource();
  const { store, unmount } = await renderFetcher(first);
  await first.requests[0]!.answer({ works: createWorks(0, 2) });
  unmount();

  const source = createSource();
  const { result } = await renderFetcher(source, store);
  expect(result.current.loaded).toBe(true);
  expect(source.requests).toHaveLength(0);

  act(() => store.setState(invalidateWorkCollectionStoreState));
  expect(source.requests).toHaveLength(1);
});
