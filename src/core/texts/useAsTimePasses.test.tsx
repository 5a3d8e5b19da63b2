import { act, render, screen } from '@testing-library/react';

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
