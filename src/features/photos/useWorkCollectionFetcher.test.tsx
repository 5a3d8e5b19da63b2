import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import { type ReactNode, useEffect, useRef } from 'react';

import { range } from '@/core/lists';
import { change } from '@/core/requests/changes';
import type { Session } from '@/core/session/session';
import { FeatureFlagProvider } from '@/core/settings/featureFlags';
import { createStore, type Store } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import type { WorkCollectionFetchParams, WorkCollectionPage } from '@/domain/works/workCollection';
import {
  addWorksToCollectionStoreState,
  invalidateWorkCollectionStoreState,
} from '@/domain/works/workCollectionStore';

import { AppProviders } from '../../../test/AppProviders';
import { ana, createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { createWork } from '../../../test/works';
import { useWorkCollectionFetcher } from './useWorkCollectionFetcher';

const createWorks = (offset: number, count: number) =>
  range(count).map((index) => createWork({ id: offset + index, credits: [] }));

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

/** Ana speaks for a magazine. */
const session = {
  ...createSession(),
  detail: { managedReps: [{ managedProfile: { ...ana, id: 3, slug: 'vela' } }] },
} as unknown as Session;

/** The screen that the list stands on. */
const listeners = new Set<() => void>();
let isInFront = true;
const navigation = {
  isFocused: () => isInFront,
  addListener: (_event: string, listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
} as never;
const moveTo = (front: boolean) =>
  act(() => {
    isInFront = front;
    listeners.forEach((listener) => listener());
  });

type Inputs = Partial<Parameters<typeof useWorkCollectionFetcher>[0]>;

async function renderFetcher(
  source: ReturnType<typeof createSource>,
  { store = createStore(getEmptyStoreState()), ...inputs }: Inputs & { store?: Store } = {},
) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AppProviders apiClient={new PretendApi()} session={session} store={store}>
      <NavigationContext value={navigation}>
        <FeatureFlagProvider>{children}</FeatureFlagProvider>
      </NavigationContext>
    </AppProviders>
  );
  const useFetcher = (changes: Inputs) => {
    const fetchMoreRef = useRef(() => {});
    const { collectionId } = changes;
    useEffect(() => {
      if (collectionId) fetchMoreRef.current(); // as a grid does that has no works yet
    }, [collectionId]);
    const fetcher = useWorkCollectionFetcher({
      collectionId: 'list/a',
      fetchWorks: source.fetchWorks,
      ...inputs,
      ...changes,
    });
    fetchMoreRef.current = fetcher.fetchMore;
    return fetcher;
  };
  const view = renderHook(useFetcher, { initialProps: {}, wrapper });
  await act(async () => {});
  const getPages = () => source.requests.map(({ params }) => [params.offset, params.limit]);
  return { ...view, store, getPages };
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

test('whoever takes loves back still comes to all other loved photos', async () => {
  const source = createSource();
  const { result, getPages } = await renderFetcher(source, { collectionId: 'list/ana/loved' });
  await source.requests[0]!.answer({ works: createWorks(0, 25) });
  await act(() => Promise.all([3, 5].map((id) => change(`love/w${id}`, async () => {}))));
  act(() => result.current.fetchMore());
  expect(getPages()[1]).toEqual([23, 52]); // the rest has moved up
  await source.requests[1]!.answer({ works: createWorks(25, 52) });
  act(() => result.current.fetchMore());
  expect(getPages()[2]).toEqual([75, 50]);
  expect(result.current.works).toHaveLength(77);
});

test('another choice starts over, and the answer to the last one comes too late', async () => {
  const source = createSource();
  const { result, rerender, getPages } = await renderFetcher(source);
  rerender({ extraParams: { sort: 'loves' } });
  await source.requests[0]!.answer({ works: createWorks(0, 2) });
  expect(result.current.works).toBeNull();
  await source.requests[1]!.answer({ works: createWorks(0, 1) });
  expect(result.current.works).toHaveLength(1);

  rerender({ extraParams: { sort: 'new' } });
  expect(result.current).toMatchObject({ loading: true, loaded: false });
  expect(getPages()).toEqual([
    [0, 25],
    [0, 25],
    [0, 25],
  ]);
});

test('a view that turns to another list asks for nothing more of the last one', async () => {
  const source = createSource();
  const { rerender } = await renderFetcher(source);
  await source.requests[0]!.answer({ works: createWorks(0, 25) });
  rerender({ collectionId: 'list/b' });
  expect(source.requests.map(({ params }) => [params.collectionId, params.offset])).toEqual([
    ['list/a', 0],
    ['list/b', 0],
  ]);
});

test('a refresh fetches the first page again, an equal record of parameters does not', async () => {
  const source = createSource();
  const { result, rerender } = await renderFetcher(source, { extraParams: { refreshedAt: 1 } });
  await source.requests[0]!.answer({ works: createWorks(0, 25) });
  rerender({ extraParams: { refreshedAt: 1 } });
  expect(source.requests).toHaveLength(1);

  rerender({ extraParams: { refreshedAt: 2 } });
  await source.requests[1]!.answer({ works: createWorks(50, 25) });
  expect(result.current.works![0]!.id).toBe(50);
  expect(result.current.works).toHaveLength(25);
});

test('what the store holds is enough until it is invalidated, and then all of it is fetched again', async () => {
  const first = createSource();
  const { store, unmount } = await renderFetcher(first);
  await first.requests[0]!.answer({ works: createWorks(0, 25) });
  unmount();

  const source = createSource();
  const { result, getPages } = await renderFetcher(source, { store, initialLimit: 15 });
  expect(result.current.loaded).toBe(true);
  act(() => result.current.fetchMore());
  await source.requests[0]!.answer({ works: createWorks(25, 15) });
  expect(getPages()).toEqual([[25, 15]]);

  act(() => store.setState(invalidateWorkCollectionStoreState));
  expect(getPages()[1]).toEqual([0, 40]);
  await source.requests[1]!.answer({ works: createWorks(0, 40) });
  expect(result.current.works).toHaveLength(40);
});

test('under other screens, what is out of date waits for the member', async () => {
  const source = createSource();
  const { store, getPages } = await renderFetcher(source);
  await source.requests[0]!.answer({ works: createWorks(0, 40) });
  moveTo(false);
  act(() => store.setState(invalidateWorkCollectionStoreState));
  expect(getPages()).toHaveLength(1);
  await act(async () => moveTo(true));
  await vi.waitFor(() => expect(getPages()[1]).toEqual([0, 40]));
});

test('the list below an open photo, which has read it anew, still brings the next pages', async () => {
  const source = createSource();
  const { store, getPages, result } = await renderFetcher(source);
  await source.requests[0]!.answer({ works: createWorks(0, 25) });
  moveTo(false);
  act(() => store.setState(invalidateWorkCollectionStoreState));
  const readInFront = {
    collectionId: 'list/a',
    newWorks: createWorks(0, 25),
    position: 0,
    complete: false,
    reset: true,
  };
  act(() => store.setState((prevState) => addWorksToCollectionStoreState({ ...readInFront, prevState })));
  await vi.waitFor(() => expect(getPages()).toHaveLength(2));
  await source.requests[1]!.answer({ works: createWorks(0, 25) });
  act(() => result.current.fetchMore()); // the list scrolls along with the photo
  expect(getPages()[2]).toEqual([25, 50]);
  moveTo(true);
});

test('a view that comes back to a list keeps it while its parameters settle', async () => {
  const first = createSource();
  const { store, unmount } = await renderFetcher(first);
  await first.requests[0]!.answer({ works: createWorks(0, 25) });
  unmount();

  const source = createSource();
  const { result, rerender } = await renderFetcher(source, { store });
  rerender({ extraParams: { profileSlug: 'ana' } });
  expect([result.current.loaded, source.requests.length]).toEqual([true, 0]);
  rerender({ extraParams: { profileSlug: 'ana', refreshedAt: 1 }, revalidate: true });
  expect(source.requests).toHaveLength(1);
});

test('a view may wait, and may insist on a new first page', async () => {
  const first = createSource();
  const { store, unmount } = await renderFetcher(first);
  await first.requests[0]!.answer({ works: createWorks(0, 2) });
  unmount();

  const source = createSource();
  const { result, rerender, getPages } = await renderFetcher(source, {
    store,
    enabled: false,
    revalidate: true,
  });
  expect([result.current.works?.length, getPages()]).toEqual([2, []]);
  rerender({ enabled: true });
  expect(getPages()).toEqual([[0, 25]]);
});

test('a page that breaks the store is a failure, not a wait without end', async () => {
  const source = createSource();
  const { result } = await renderFetcher(source);
  await source.requests[0]!.answer({ works: [{ slug: 'w1' } as never] });
  expect(result.current).toMatchObject({ loading: false, error: expect.any(Error) });
});

test.each<{ page: Partial<WorkCollectionPage>; works: number; complete: boolean }>([
  { works: 25, page: {}, complete: false },
  { works: 24, page: {}, complete: true },
  { works: 20, page: { excludedSensitiveWorks: 5 }, complete: false },
  { works: 24, page: { omittedWorks: 1 }, complete: false },
  { works: 5, page: { total: 30 }, complete: false },
  { works: 5, page: { total: 8, excludedSensitiveWorks: 3 }, complete: true },
  { works: 25, page: { total: 25, complete: false }, complete: false },
])('after $works works and $page the list is complete: $complete', async ({ works, page, complete }) => {
  const source = createSource();
  const { result } = await renderFetcher(source);
  await source.requests[0]!.answer({ works: createWorks(0, works), ...page });
  expect(result.current.complete).toBe(complete);
});

test('a source may give more than it was asked for: the rest goes on behind it', async () => {
  const source = createSource();
  const { result } = await renderFetcher(source);
  await source.requests[0]!.answer({ works: createWorks(0, 60) });
  act(() => result.current.fetchMore());
  await source.requests[1]!.answer({ works: createWorks(100, 60) });
  expect(result.current.works!.map(({ id }) => id)).toEqual([
    ...range(60),
    ...range(60).map((index) => 100 + index),
  ]);
});

test.each([
  { collectionId: 'feed/popular/glamour', wish: false, isWithout: true },
  { collectionId: 'list/ana/loved', wish: false, isWithout: true },
  { collectionId: 'profile/bo/hot', wish: false, isWithout: true },
  { collectionId: 'profile/ana/hot', wish: true, isWithout: false }, // or her page would miss them afterwards
  { collectionId: 'profile/vela/covers', wish: true, isWithout: false },
])('$collectionId comes without sensitive works: $isWithout', async ({ collectionId, wish, isWithout }) => {
  const source = createSource();
  await renderFetcher(source, {
    collectionId,
    excludeSensitiveContent: wish,
  });
  const { excludeSensitiveContent, extraParams } = source.requests[0]!.params;
  expect([excludeSensitiveContent, extraParams?.excludeSensitiveContent ?? false]).toEqual([
    isWithout,
    isWithout,
  ]);
});
