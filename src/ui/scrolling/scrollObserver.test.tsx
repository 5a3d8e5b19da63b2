import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { inContent } from '@/platform/measure';

import { ScrollContext, type ScrollContextValue } from './ScrollContext';
import { isInViewport, ScrollViewObservedItem, ScrollViewObserver } from './scrollObserver';

vi.mock('@/platform/measure', () => ({ inContent: vi.fn() }));

const viewport = { top: 100, height: 500 };

test.each([
  { name: 'half in view, half needed', top: 550, height: 100, threshold: 0.5, gives: true },
  { name: 'less than half in view', top: 551, height: 100, threshold: 0.5, gives: false },
  { name: 'touching the edge only', top: 600, height: 100, threshold: 0, gives: false },
  { name: 'empty, with its top in view', top: 600, height: 0, threshold: 1, gives: true },
  { name: 'empty and far below', top: 900, height: 0, threshold: 0, gives: false },
  { name: 'wholly in view but for a rounding', top: 100.3, height: 500, threshold: 1, gives: true },
  { name: 'taller than the viewport and filling it', top: 0, height: 2000, threshold: 0.5, gives: true },
])('an item $name counts as visible: $gives', ({ top, height, threshold, gives }) => {
  expect(isInViewport({ top, height }, viewport, threshold)).toBe(gives);
});

async function renderSection(y: number) {
  vi.useFakeTimers();
  const scrollView = createScrollView();
  const place = (top: number) =>
    vi.mocked(inContent).mockResolvedValue({ x: 0, y: top, width: 400, height: 100 });
  place(y);
  render(
    <ScrollContext value={scrollView.context}>
      <ScrollViewObserver>
        <ScrollViewObservedItem id="calls" threshold={1}>
          {(isVisible, viewRef) => <Text ref={viewRef}>{isVisible ? 'calls' : 'waiting'}</Text>}
        </ScrollViewObservedItem>
      </ScrollViewObserver>
    </ScrollContext>,
  );
  await act(() => vi.runAllTimersAsync());
  expect(screen.getByText('waiting')).toBeDefined();
  return { ...scrollView, place };
}

test('a section shows when it is scrolled into view, and stays', async () => {
  const { scrollTo } = await renderSection(900);
  await act(() => scrollTo(500));
  expect(screen.getByText('calls')).toBeDefined();

  await act(() => scrollTo(0));
  expect(screen.getByText('calls')).toBeDefined();
});

test('a section shows when what stood above it has gone', async () => {
  const { place, resizeContent } = await renderSection(600);
  place(300);
  await act(resizeContent);
  expect(screen.getByText('calls')).toBeDefined();
});

test('a section does not show when another screen covers it', async () => {
  const { resizeContent } = await renderSection(900);
  vi.mocked(inContent).mockResolvedValue({ x: 0, y: 0, width: 0, height: 0 });
  await act(resizeContent);
  expect(screen.getByText('waiting')).toBeDefined();
});

function createScrollView() {
  const listeners = new Set<() => void>();
  const sizeListeners = new Set<() => void>();
  const contentOffsetRef = { current: { x: 0, y: 0 } };
  const context: ScrollContextValue = {
    scrollHandleRef: { current: null },
    scrollViewRef: { current: null },
    contentOffsetRef,
    layoutMeasurementRef: { current: { width: 400, height: 500 } },
    contentSizeRef: { current: null },
    scrollLocked: false,
    addListener: (listener) => {
      const tell = () => listener({} as Parameters<typeof listener>[0]);
      listeners.add(tell);
      return () => listeners.delete(tell);
    },
    addContentSizeListener: (listener) => {
      sizeListeners.add(listener);
      return () => sizeListeners.delete(listener);
    },
  };
  const scrollTo = async (y: number) => {
    contentOffsetRef.current = { x: 0, y };
    for (const listener of listeners) listener();
    await vi.runAllTimersAsync();
  };
  const resizeContent = async () => {
    for (const listener of sizeListeners) listener();
    await vi.runAllTimersAsync();
  };
  return { context, scrollTo, resizeContent };
}
