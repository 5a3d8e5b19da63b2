import { act, renderHook, waitFor } from '@testing-library/react';

import { createStore, type Store } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import { setProfileBlocked } from '@/features/safety/block/blockApi';

import { AppProviders } from '../../../../test/AppProviders';
import { createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { createWork } from '../../../../test/works';
import { refreshWorkComments } from './refreshWorkComments';
import { useWorkComments } from './useWorkComments';

const comment = (id: number) => ({ comment: [{ id }] });

function showComments(apiClient: PretendApi, slug: string, store?: Store) {
  return renderHook((work: string) => useWorkComments(work), {
    initialProps: slug,
    wrapper: ({ children }) => (
      <AppProviders apiClient={apiClient} session={createSession()} store={store}>
        {children}
      </AppProviders>
    ),
  });
}

test.each(['the list', 'a change of it', 'a failure'])(
  '%s of a work that was left changes nothing',
  async (late) => {
    const first = createDelayedAnswer();
    const apiClient = new PretendApi()
      .on('GET /v2/works/a/comments', first.answer)
      .on('GET /v2/works/b/comments', comment(2));
    const { result, rerender } = showComments(apiClient, 'a');
    const [, actionsOfA] = result.current;
    await act(async () => rerender('b'));

    await act(async () => {
      if (late === 'the list') first.resolve(comment(1));
      if (late === 'a change of it') actionsOfA.success({ slug: 'a', comments: [] });
      if (late === 'a failure') actionsOfA.fail(new Error('offline'));
    });
    expect(result.current[0]).toEqual({
      loading: false,
      data: { slug: 'b', comments: [{ id: 2 }] },
      error: null,
    });
  },
);

test('who was blocked says nothing more in comments that stand open', async () => {
  const apiClient = new PretendApi()
    .on('GET /v2/works/a/comments', comment(1))
    .on('POST /v2/profiles/ana/blocked-profiles/mara', {});
  const { result } = showComments(apiClient, 'a');
  await waitFor(() => expect(result.current[0].data?.comments).toHaveLength(1));
  apiClient.on('GET /v2/works/a/comments', { comment: [] });
  await act(() => setProfileBlocked(apiClient, { blockerSlug: 'ana', profileSlug: 'mara', isBlocked: true }));
  await waitFor(() => expect(result.current[0].data?.comments).toEqual([]));
});

test('an older list does not replace a newer one, and its number does not count', async () => {
  const slow = createDelayedAnswer();
  const apiClient = new PretendApi().on('GET /v2/works/a/comments', slow.answer);
  const work = createWork({ slug: 'a', commentCount: 0 });
  const store = createStore({ ...getEmptyStoreState(), worksBySlug: { a: work } });
  const { result } = showComments(apiClient, 'a', store);
  apiClient.on('GET /v2/works/a/comments', { comment: [{ id: 1 }, { id: 2 }] });
  await act(async () => void refreshWorkComments({ apiClient, store, slug: 'a' }));
  await act(async () => slow.resolve(comment(1)));
  expect(result.current[0].data?.comments).toHaveLength(2);
  expect(store.getState().worksBySlug?.a?.commentCount).toBe(2);
});

test('a comment that failed to post is told, though the list comes after it', async () => {
  const slow = createDelayedAnswer();
  const { result } = showComments(new PretendApi().on('GET /v2/works/a/comments', slow.answer), 'a');
  await act(async () => result.current[1].fail(new Error('offline')));
  await act(async () => slow.resolve(comment(1)));
  expect(result.current[0].error?.message).toBe('offline');
});

test('what others said of another work is gone at once', async () => {
  const apiClient = new PretendApi()
    .on('GET /v2/works/a/comments', comment(1))
    .on('GET /v2/works/b/comments', createDelayedAnswer().answer);
  const { result, rerender } = showComments(apiClient, 'a');
  await waitFor(() => expect(result.current[0].data).not.toBeNull());
  await act(async () => rerender('b'));
  expect(result.current[0].data).toBeNull();
});

test('a failed list is loaded again', async () => {
  const apiClient = new PretendApi().on('GET /v2/works/a/comments', new Error('offline'));
  const { result } = showComments(apiClient, 'a');
  await act(async () => {});
  expect(result.current[0].error?.message).toBe('offline');

  apiClient.on('GET /v2/works/a/comments', comment(1));
  await act(async () => result.current[2]());
  expect(result.current[0]).toMatchObject({ error: null, data: { slug: 'a', comments: [{ id: 1 }] } });
});

test('the work counts what others have written since it was loaded', async () => {
  const work = createWork({ slug: 'a', commentCount: 0 });
  const store = createStore({ ...getEmptyStoreState(), worksBySlug: { a: work } });
  showComments(new PretendApi().on('GET /v2/works/a/comments', comment(1)), 'a', store);
  await waitFor(() => expect(store.getState().worksBySlug?.a?.commentCount).toBe(1));
});
