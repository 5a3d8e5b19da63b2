import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';

import { ApiError } from '@/core/api/ApiError';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { AppProviders } from '../../../test/AppProviders';
import { createSession } from '../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../test/PretendApi';
import { createWork } from '../../../test/works';
import { fetchAndUpdateWork, useWorkFetcher } from './useWorkFetcher';
import type { FeedRow } from './work';

const gone = new ApiError(undefined, { status: 'notFound' }, { url: '' });
const [stored, fresh] = [createWork(), createWork({ caption: 'Dawn' })];

function render(
  apiClient: PretendApi,
  { revalidate, known = true }: { revalidate?: boolean; known?: boolean } = {},
) {
  const store = createStore({ ...getEmptyStoreState(), worksBySlug: known ? { w1: stored } : null });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AppProviders apiClient={apiClient} session={createSession()} store={store}>
      {children}
    </AppProviders>
  );
  const useFetcher = (slug: string | undefined) => useWorkFetcher({ slug, revalidate });
  const view = renderHook(useFetcher, { initialProps: 'w1' as string | undefined, wrapper });
  return { ...view, store };
}

test('the stored work shows at once, then the new one, for one request', async () => {
  const answer = createDelayedAnswer();
  const apiClient = new PretendApi().on('GET /v2/works/w1', answer.answer);
  const { result, store } = render(apiClient);
  expect(result.current.req).toMatchObject({ data: stored, loading: true });

  await act(async () => {
    void result.current.refresh();
    answer.resolve({ work: [fresh] });
  });
  expect(result.current.req).toEqual({ data: fresh, loading: false, error: null });
  expect(store.getState().worksBySlug!.w1).toEqual(fresh);
  expect(apiClient.asked('GET /v2/works/w1')).toEqual([{ withLove: 'true', includeLocked: 'true' }]);
});

test('a view that is content with the stored work asks nobody; one without a slug neither', async () => {
  const apiClient = new PretendApi();
  const { result, rerender } = render(apiClient, { revalidate: false });
  expect(result.current.req.data).toEqual(stored);
  rerender(undefined);
  expect(result.current.req).toEqual({ data: null, loading: false, error: null });
  expect(apiClient.requests).toEqual([]);
});

test('another work takes the place of the first, whose late answer only goes to the store', async () => {
  const [first, second] = [createDelayedAnswer(), createDelayedAnswer()];
  const apiClient = new PretendApi()
    .on('GET /v2/works/w1', first.answer)
    .on('GET /v2/works/w2', second.answer);
  const { result, rerender, store } = render(apiClient);
  rerender('w2');
  expect(result.current.req).toMatchObject({ data: null, loading: true });

  await act(async () => first.resolve({ work: [fresh] }));
  expect(result.current.req).toMatchObject({ data: null, loading: true });
  expect(store.getState().worksBySlug!.w1).toEqual(fresh);

  await act(async () => second.resolve({ work: [createWork({ id: 2 })] }));
  expect(result.current.req).toMatchObject({ data: { slug: 'w2' }, loading: false });
});

test('a work that is gone stays in sight as deleted; one that was never seen is an error', async () => {
  const apiClient = new PretendApi().on('GET /v2/works/w1', gone);
  const known = render(apiClient);
  await act(async () => {});
  expect(known.result.current.req).toMatchObject({ data: { deletedDate: expect.any(Number) }, error: null });
  expect(known.store.getState().worksBySlug!.w1!.deletedDate).toBeGreaterThan(0);

  const unknown = render(apiClient, { known: false });
  await act(async () => {});
  expect(unknown.result.current.req).toMatchObject({ data: null, loading: false, error: gone });
  expect(apiClient.requests).toHaveLength(2); // nobody asks again by themselves
});

test('bringing a stored work up to date fails only for reasons that may pass', async () => {
  const store = createStore(getEmptyStoreState());
  const apiClient = new PretendApi()
    .on('GET /v2/works/w1', gone)
    .on('GET /v2/works/w2', new Error('offline'));
  await fetchAndUpdateWork({ apiClient, store, slug: 'w1' });
  expect(store.getState()).toEqual({});
  await expect(fetchAndUpdateWork({ apiClient, store, slug: 'w2' })).rejects.toThrow('offline');
});

test('our team still reads why a feed shows a photo once it was looked at', async () => {
  const feedRow = { score: 7 } as FeedRow;
  const store = createStore({ ...getEmptyStoreState(), worksBySlug: { w1: { ...stored, feedRow } } });
  const apiClient = new PretendApi().on('GET /v2/works/w1', { work: [fresh] });
  await fetchAndUpdateWork({ apiClient, store, slug: 'w1' });
  expect(store.getState().worksBySlug!.w1).toEqual({ ...fresh, feedRow });
});
