import { act, renderHook, waitFor } from '@testing-library/react';

import { getValue, setValue } from '@/core/storage/storage';

import { usePersistentlyHideableContentState } from './usePersistentlyHideableContentState';

const NOW = Date.UTC(2024, 2, 5);

beforeEach(() => {
  vi.useFakeTimers({ now: NOW, toFake: ['Date'] });
  localStorage.clear();
});

test.each([
  { stored: undefined, isVisible: true },
  { stored: true, isVisible: true },
  { stored: 0, isVisible: true },
  { stored: false, isVisible: false },
  { stored: false, showAgainAfterSeconds: 60, isVisible: true },
  { stored: NOW - 60_000, showAgainAfterSeconds: 60, isVisible: false },
  { stored: NOW - 60_001, showAgainAfterSeconds: 60, isVisible: true },
  { stored: NOW - 60_001, isVisible: false },
])('stored $stored, back after $showAgainAfterSeconds s: visible $isVisible', async (example) => {
  const { stored, showAgainAfterSeconds, isVisible } = example;
  if (stored !== undefined) await setValue('hideableContent__tip', stored);
  const { result } = renderHook(() =>
    usePersistentlyHideableContentState({ id: 'tip', showAgainAfterSeconds }),
  );
  expect(result.current[0]).toBeNull();
  await waitFor(() => expect(result.current[0]).toBe(isVisible));
});

test('what is hidden stays so, also when the stored state is still being read', async () => {
  const { result, rerender } = renderHook(({ id }) => usePersistentlyHideableContentState({ id }), {
    initialProps: { id: 'tip' },
  });
  act(() => result.current[1]());
  await act(async () => {});
  expect(result.current[0]).toBe(false);
  expect(await getValue('hideableContent__tip')).toBe(NOW);

  rerender({ id: 'other' });
  await waitFor(() => expect(result.current[0]).toBe(true));
});
