import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';

import { ApiClient } from '@/core/api/ApiClient';
import { AppContext } from '@/core/AppContext';

import { useFetcher } from './useFetcher';

const appContext = { apiClient: new ApiClient(), firstRenderRef: { current: true } };
const wrapper = ({ children }: { children: ReactNode }) => (
  <AppContext.Provider value={appContext}>{children}</AppContext.Provider>
);

/** A call whose answers the test gives by hand, in any order. */
function createCall() {
  const calls: {
    params: { page: number };
    resolve: (data: string) => void;
    reject: (error: unknown) => void;
  }[] = [];
  const fetchData = (_apiClient: ApiClient, params: { page: number }) =>
    new Promise<string>((resolve, reject) => calls.push({ params, resolve, reject }));
  return { calls, fetchData };
}

test('loads again when the parameters change in content, and drops late answers', async () => {
  const { calls, fetchData } = createCall();
  const { result, rerender } = renderHook(({ page }) => useFetcher(fetchData, { page }), {
    initialProps: { page: 1 },
    wrapper,
  });
  rerender({ page: 1 });
  expect(calls).toHaveLength(1);
  expect(result.current.req).toEqual({ loading: true, data: null, error: null });

  rerender({ page: 2 });
  expect(calls.map(({ params }) => params.page)).toEqual([1, 2]);
  await act(async () => calls[1]!.resolve('second'));
  await act(async () => calls[0]!.reject(new Error('late')));
  expect(result.current.req).toEqual({ loading: false, data: 'second', error: null });
});

test('what is no longer wanted is not waited for, and its answer is dropped', async () => {
  const { calls, fetchData } = createCall();
  const { result, rerender } = renderHook(({ enabled }) => useFetcher(fetchData, { page: 1 }, { enabled }), {
    initialProps: { enabled: true },
    wrapper,
  });
  rerender({ enabled: false });
  await act(() => result.current.refresh());
  await act(async () => calls[0]!.resolve('late'));
  expect(result.current.req).toEqual({ loading: false, data: null, error: null });
  expect(calls).toHaveLength(1);

  rerender({ enabled: true });
  await act(async () => calls[1]!.resolve('fresh'));
  expect(result.current.req.data).toBe('fresh');
});

test('a failure keeps the data; a refresh tries again', async () => {
  const { calls, fetchData } = createCall();
  const { result } = renderHook(() => useFetcher(fetchData, { page: 1 }, { initialData: 'stored' }), {
    wrapper,
  });
  await act(async () => calls[0]!.reject('lost'));
  expect(result.current.req).toMatchObject({ loading: false, data: 'stored', error: { message: 'lost' } });

  act(() => void result.current.refresh());
  await act(async () => calls[1]!.resolve('fresh'));
  expect(result.current.req).toEqual({ loading: false, data: 'fresh', error: null });

  act(() => result.current.actions.success((data) => `${data}!`));
  act(() => result.current.actions.success(() => undefined));
  expect(result.current.req.data).toBe('fresh!');
  act(() => result.current.actions.success(null));
  expect(result.current.req.data).toBeNull();
});

test('a call that fails before it asks the service is a failure like any other', async () => {
  const fetchData = (): Promise<string> => {
    throw new Error('Nothing is named ".."');
  };
  const { result } = renderHook(() => useFetcher(fetchData, null), { wrapper });
  await act(async () => {});
  expect(result.current.req).toMatchObject({ loading: false, error: { message: 'Nothing is named ".."' } });
});
