import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import type { ContextType } from 'react';

import { setAppVisible } from '../../../test/appVisibility';
import { timeAgo } from './dates';
import { useAsTimePasses } from './useAsTimePasses';

const MINUTE = 60_000;

test('an age grows while it stands, and draws its view only when its words change', () => {
  vi.useFakeTimers({ now: 1_700_000_000_000 });
  const date = Date.now() - 100;
  const onDraw = vi.fn();
  function Age() {
    onDraw();
    return useAsTimePasses(() => timeAgo({ date, suffix: '' }));
  }
  const { unmount } = render(<Age />);
  screen.getByText('Just now');

  act(() => void vi.advanceTimersByTime(180 * MINUTE));
  screen.getByText('3h');
  onDraw.mockClear();
  act(() => void vi.advanceTimersByTime(20 * MINUTE));
  expect(onDraw).not.toHaveBeenCalled();

  unmount();
  expect(vi.getTimerCount()).toBe(0);
});

test('where nobody looks nothing is worked out, and it is right as soon as they are back', () => {
  vi.useFakeTimers();
  const onFocus = new Set<() => void>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_event: string, listener: () => void) => {
      onFocus.add(listener);
      return () => onFocus.delete(listener);
    },
  } as unknown as ContextType<typeof NavigationContext>;
  const date = Date.now();
  const read = vi.fn(() => timeAgo({ date, suffix: '' }));
  const Age = () => useAsTimePasses(read);
  const { unmount } = render(
    <NavigationContext value={navigation}>
      <Age />
    </NavigationContext>,
  );
  const passUnseen = (hours: number) => {
    read.mockClear();
    act(() => void vi.advanceTimersByTime(hours * 60 * MINUTE));
    expect(read).not.toHaveBeenCalled();
  };

  isFocused = false; // another screen lies over it
  passUnseen(2);
  isFocused = true;
  act(() => onFocus.forEach((listener) => listener()));
  screen.getByText('2h');

  setAppVisible(false);
  passUnseen(8);
  setAppVisible(true);
  screen.getByText('10h');
  act(() => void vi.advanceTimersByTime(60 * MINUTE));
  screen.getByText('11h');

  unmount();
  expect([vi.getTimerCount(), onFocus.size]).toEqual([0, 0]);
});
