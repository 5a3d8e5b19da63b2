import { act, renderHook } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState, type StoreState } from '@/core/store/storeState';

import { AppProviders } from '../../../test/AppProviders';
import { createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { type StoredFetcherOptions, useStoredFetcher } from './useStoredFetcher';

type Counts = { readonly verified: number; readonly unverified: number; readonly rejected: number };
type Options = Partial<StoredFetcherOptions<Counts>>;

const count = (verified: number): Counts => ({ verified, unverified: 0, rejected: 0 });

/** A view of one agency's counts, whose answers the test gives by hand, in any order. */
function show(options: Options = {}, stored: StoreState['rosterCountsByAgencySlug'] = null) {
  const calls: { subject: string; resolve: (n: number) => void; reject: (error: Error) => void }[] = [];
  const store = createStore({ ...getEmptyStoreState(), rosterCountsByAgencySlug: stored });
  const useCounts = (subject: string | null) =>
    useStoredFetcher<Counts>({
      subject,
      read: (state, slug) => state.rosterCountsByAgencySlug?.[slug],
      async load(_apiClient, slug) {
        const verified = await new Promise<number>((resolve, reject) =>
          calls.push({ subject: slug, resolve, reject }),
        );
        return ({ rosterCountsByAgencySlug: counts }) => {
          if (verified < 0) throw new Error('broken');
          return { rosterCountsByAgencySlug: { ...counts, [slug]: count(verified) } };
        };
      },
      ...options,
    });
  const view = renderHook(useCounts, {
    initialProps: 'a' as string | null,
    wrapper: ({ children }) => (
      <AppProviders apiClient={new PretendApi()} session={createSession()} store={store}>
        {children}
      </AppProviders>
    ),
  });
  const answer = (index: number, verified: number) => act(async () => calls[index]!.resolve(verified));
  const fail = (index: number) => act(async () => calls[index]!.reject(new Error('lost')));
  return { ...view, store, calls, answer, fail };
}

test('the stored record shows at once, then the fresh one; a failure keeps it', async () => {
  const { result, answer, fail } = show({}, { a: count(1) });
  expect(result.current).toMatchObject({ data: count(1), loading: true, error: null });
  await answer(0, 2);
  expect(result.current).toMatchObject({ data: count(2), loading: false });

  act(() => void result.current.refresh());
  await fail(1);
  expect(result.current).toMatchObject({ data: count(2), loading: false, error: { message: 'lost' } });
  act(() => void result.current.refresh());
  expect(result.current).toMatchObject({ loading: true, error: { message: 'lost' } });
  await answer(2, 3);
  expect(result.current).toMatchObject({ data: count(3), loading: false, error: null });
});

test('only who needs the answer hears of a failure', async () => {
  const { result, answer, fail } = show();
  await answer(0, 1);
  const ends: unknown[] = [];
  act(() => {
    for (const isNeeded of [false, true]) {
      result.current.refresh({ isNeeded }).then(
        () => ends.push('ended'),
        (error: Error) => ends.push(error.message),
      );
    }
  });
  await fail(1);
  await fail(2);
  expect(ends).toEqual(['ended', 'lost']);
});

test.each([
  { stored: null, options: { revalidate: false }, calls: 1 },
  { stored: { a: count(1) }, options: { revalidate: false }, calls: 0 },
  { stored: { a: count(1) }, options: { revalidate: false, isEnough: () => false }, calls: 1 },
  { stored: { a: count(1) }, options: {}, calls: 1 },
])('with $stored in the store, $options ask $calls times', ({ stored, options, calls }) => {
  const loadings: boolean[] = [];
  const view = show({ ...options, isEqual: Object.is }, stored);
  loadings.push(view.result.current.loading);
  expect([view.calls.length, ...loadings]).toEqual([calls, calls > 0]);
});

test.each(['answer', 'fail'] as const)(
  'what comes late for another subject (%s) changes nothing shown',
  async (end) => {
    const { result, rerender, store, calls, ...late } = show();
    const refreshFirst = result.current.refresh;
    rerender('b');
    act(() => void refreshFirst()); // a handler that was still waiting
    expect(calls.map(({ subject }) => subject)).toEqual(['a', 'b', 'a']);
    expect(result.current).toMatchObject({ data: null, loading: true });

    await late[end](0, 1);
    await late[end](2, 1);
    expect(result.current).toMatchObject({ data: null, loading: true, error: null });
    expect(store.getState().rosterCountsByAgencySlug).toEqual(end === 'answer' ? { a: count(1) } : null);
    await late.answer(1, 5);
    expect(result.current).toMatchObject({ data: count(5), loading: false });

    rerender(null);
    expect(result.current).toMatchObject({ data: null, loading: false, error: null });
  },
);

test('an older answer does not replace a newer one', async () => {
  const { result, answer } = show();
  act(() => void result.current.refresh());
  await answer(1, 2);
  await answer(0, 1);
  expect(result.current).toMatchObject({ data: count(2), loading: false });
});

test('an answer that the store cannot take is a failure, not a wait without end', async () => {
  const { result, answer } = show();
  await answer(0, -1);
  expect(result.current).toMatchObject({ loading: false, error: { message: 'broken' } });
});

test('records that the store loses while they are shown are asked for again', async () => {
  const { result, store, calls, answer } = show({ revalidate: false }, { a: count(1) });
  act(() => store.clear());
  expect([calls.length, result.current.loading]).toEqual([1, true]);
  await answer(0, 2);
  expect(result.current).toMatchObject({ data: count(2), loading: false });
});

test('an answer after the view has gone is kept for the next one', async () => {
  const { store, unmount, answer } = show();
  unmount();
  await answer(0, 1);
  expect(store.getState().rosterCountsByAgencySlug).toEqual({ a: count(1) });
});
