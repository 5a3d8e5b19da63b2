import { act, renderHook } from '@testing-library/react';

import { useDigitalPlayback } from './useDigitalPlayback';

const playing = { position: 2, duration: 9, finished: false };

function openViewer(opened: boolean | { readonly isActive: boolean; readonly isStart: boolean }) {
  vi.useFakeTimers();
  const { isActive: isFront, isStart } =
    typeof opened === 'boolean' ? { isActive: opened, isStart: opened } : opened;
  const view = renderHook(({ isActive }) => useDigitalPlayback({ isActive, isStart }), {
    initialProps: { isActive: isFront },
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

describe('a phone’s player goes on reporting while a film stands still', () => {
  const standAt = (film: ReturnType<typeof openViewer>, position: number) => {
    for (let second = 0; second < 5; second += 1) {
      vi.advanceTimersByTime(1000);
      film.report({ ...playing, position });
    }
  };

  test('one that ended waits at its beginning', () => {
    const film = openViewer(true);
    film.report({ ...playing, position: 9, finished: true });
    standAt(film, 0);
    expect(film.isPlaying()).toBe(false);
  });

  test('one that was stopped stays stopped', () => {
    const film = openViewer(true);
    film.report(playing);
    standAt(film, playing.position);
    film.turnTo(false);
    film.turnTo(true);
    expect(film.isPlaying()).toBe(false);
  });

  test('one that is uncovered in front of the member waits for a press', () => {
    const film = openViewer({ isActive: true, isStart: false });
    standAt(film, 0);
    film.report({ ...playing, position: 6 }); // looked for a place
    expect(film.isPlaying()).toBe(false);
    film.report({ ...playing, position: 6.25 });
    expect(film.isPlaying()).toBe(true);
  });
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
