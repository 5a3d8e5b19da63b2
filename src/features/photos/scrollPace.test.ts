import { createScrollPace } from './scrollPace';

const SCREEN = 800;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** Scrolls on in events of 100 ms, by so much each. */
function createScroll() {
  const pace = createScrollPace();
  let top = 0;
  return {
    pace,
    scroll: (...steps: number[]) => {
      for (const step of steps) {
        vi.advanceTimersByTime(100);
        pace.follow((top += step), SCREEN);
      }
    },
  };
}

test('tells once that a fast scroll has slowed down or ended', () => {
  const { pace, scroll } = createScroll();
  const [onSlow, onEnd, onLeft] = [vi.fn(), vi.fn(), vi.fn()];

  scroll(400, -400);
  expect(pace.isFast()).toBe(true);
  pace.onceSlow(onSlow);
  pace.onceSlow(onLeft)();
  scroll(400);
  expect(onSlow).not.toHaveBeenCalled();
  scroll(50);
  expect(pace.isFast()).toBe(false);

  scroll(400);
  pace.onceSlow(onEnd);
  vi.advanceTimersByTime(250);
  expect(pace.isFast()).toBe(false);
  expect([onSlow, onEnd, onLeft].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 0]);
});

test('a jump is no fast scroll, and who asks too late hears at once', () => {
  const { pace, scroll } = createScroll();
  vi.advanceTimersByTime(5000);
  scroll(3000);
  expect(pace.isFast()).toBe(false);

  const listener = vi.fn();
  pace.onceSlow(listener);
  expect(listener).toHaveBeenCalledOnce();
});
