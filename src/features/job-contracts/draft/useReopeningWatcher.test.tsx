import { renderHook } from '@testing-library/react';

import type { JobPost } from '@/domain/jobs/jobPost';

import { useReopeningWatcher } from './useReopeningWatcher';

test('who writes a proposal while applications are closed learns when they open again', () => {
  vi.useFakeTimers();
  const refresh = vi.fn();
  const { rerender } = renderHook(({ status }) => useReopeningWatcher({ status }, refresh), {
    initialProps: { status: 'open' as JobPost['status'] },
  });
  vi.advanceTimersByTime(60_000);
  expect(refresh).not.toHaveBeenCalled();

  rerender({ status: 'applicationsClosed' });
  vi.advanceTimersByTime(60_000);
  const count = refresh.mock.calls.length;
  expect(count).toBeGreaterThan(1);

  rerender({ status: 'open' });
  vi.advanceTimersByTime(60_000);
  expect(refresh).toHaveBeenCalledTimes(count);
  vi.useRealTimers();
});
