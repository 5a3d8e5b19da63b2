import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import type { ContextType } from 'react';

import { AppProviders } from '../../../test/AppProviders';
import { createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { change, forgetChanges, noteChange } from './changes';
import { useFetcher } from './useFetcher';

afterEach(forgetChanges);

/** A count on a screen that the test covers and brings back. */
function showCount(about: string | readonly string[]) {
  const fetchCount = vi.fn(async (): Promise<number> => fetchCount.mock.calls.length);
  const onFocus = new Set<() => void>();
  const screen = {
    isInFront: true,
    isFocused: () => screen.isInFront,
    addListener(_event: string, listener: () => void) {
      onFocus.add(listener);
      return () => onFocus.delete(listener);
    },
  };
  const { result } = renderHook(() => useFetcher(fetchCount, null, { about }), {
    wrapper: ({ children }) => (
      <AppProviders apiClient={new PretendApi()} session={createSession()}>
        <NavigationContext value={screen as unknown as ContextType<typeof NavigationContext>}>
          {children}
        </NavigationContext>
      </AppProviders>
    ),
  });
  const moveTo = (isInFront: boolean) => {
    screen.isInFront = isInFront;
    if (isInFront) onFocus.forEach((listener) => listener());
  };
  return { result, moveTo, fetchCount, getReads: () => fetchCount.mock.calls.length };
}

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));
const succeed = async () => {};

test.each([
  { changed: 'roster/vela/ana', reads: 2 },
  { changed: 'roster/vela', reads: 2 },
  { changed: 'roster/velanova/ana', reads: 1 },
])('after a change of $changed the roster of vela has been read $reads times', async ({ changed, reads }) => {
  const { getReads } = showCount(['accounts/7', 'roster/vela']);
  await settle();
  void change(changed, succeed);
  await settle();
  expect(getReads()).toBe(reads);
});

test('many quick changes of a kind are read once, refused ones not at all', async () => {
  const { getReads } = showCount('follow');
  await settle();
  void change('follow/1', succeed);
  void change('follow/2', () => new Promise((resolve) => setTimeout(resolve, 5)));
  void change('follow/3', () => new Promise((resolve) => setTimeout(resolve, 7)));
  await settle();
  await settle();
  expect(getReads()).toBe(2);

  await change('follow/4', () => Promise.reject(new Error('refused'))).catch(() => {});
  await settle();
  expect(getReads()).toBe(2);
  noteChange('follow/5'); // somebody else's
  await settle();
  expect(getReads()).toBe(3);
});

test('what lies under another screen is read when the member is back, and only then', async () => {
  const { moveTo, getReads } = showCount('roster/vela');
  await settle();
  moveTo(false);
  await change('roster/vela/ana', succeed);
  await settle();
  expect(getReads()).toBe(1);
  moveTo(true);
  await settle();
  moveTo(false);
  moveTo(true);
  await settle();
  expect(getReads()).toBe(2);
});

test('whoever reads by themselves after their change is not asked to do so again', async () => {
  const { result, getReads } = showCount('roster/vela');
  await settle();
  await act(async () => {
    await change('roster/vela/ana', succeed);
    await result.current.refresh();
  });
  await settle();
  expect(getReads()).toBe(2);
});

test('what nobody asked to read again stays when that fails, and is read on the next occasion', async () => {
  const { result, moveTo, fetchCount } = showCount('roster/vela');
  await settle();
  fetchCount.mockRejectedValueOnce(new Error('offline'));
  await act(() => change('roster/vela/ana', succeed));
  await settle();
  expect(result.current.req).toEqual({ loading: false, data: 1, error: null });
  moveTo(false);
  moveTo(true);
  await settle();
  expect(result.current.req.data).toBe(3);

  fetchCount.mockRejectedValueOnce(new Error('offline'));
  await act(() => result.current.refresh()); // whoever asks is told
  expect(result.current.req).toMatchObject({ data: 3, error: { message: 'offline' } });
});
