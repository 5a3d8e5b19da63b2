import { act, renderHook } from '@testing-library/react';

import { useDigitalPlayback } from './useDigitalPlayback';

const playing = { position: 2, duration: 9, finished: false };

function openViewer(isStart: boolean) {
  vi.useFakeTimers();
  const view = renderHook(({ isActive }) => useDigitalPlayback({ isActive, isStart }), {
    initialProps: { isActive: isStart },
  });
  return {
    isPlaying: () => view.result.current.playing,
    turnTo: (isActive: boolean) => view.rerender({ isActive }),
    report: (progress: typeof playing) => act(() => view.result.current.onProgress(progress)),
  };
}

test('a film plays on its page, and goes on when the member comes back', () => {
  const film = openViewer(false);
  expect(film.isPlaying()).toBe(false);
  film.turnTo(true);
  expect(film.isPlaying()).toBe(true);
  film.report(playing);
  film.turnTo(false);
  expect(film.isPlaying()).toBe(false);
  film.turnTo(true);
  expect(film.isPlaying()).toBe(true);
});

test('a film that the member stopped stays stopped', () => {
  const film = openViewer(true);
  film.report(playing);
  vi.advanceTimersByTime(5000); // no more reports: it stands still
  film.turnTo(false);
  film.turnTo(true);
  expect(film.isPlaying()).toBe(false);
});

test('a film that ended waits, and plays again the next time', () => {
  const film = openViewer(true);
  film.report({ ...playing, position: 9, finished: true });
  expect(film.isPlaying()).toBe(false);
  film.turnTo(false);
  film.turnTo(true);
  expect(film.isPlaying()).toBe(true);
});
