import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { range } from '@/core/lists';
import { inContent } from '@/platform/measure';
import { ScrollContext, type ScrollContextValue, type ScrollListener } from '@/ui/scrolling/ScrollContext';

import { renderInApp } from '../../../test/renderInApp';
import { createWork } from '../../../test/works';
import { WorkFeed } from './WorkFeed';

vi.mock('@/platform/measure'); // the test DOM has no layout

/** Squares of 100 in three columns, 100 below the top of the scrolled content. */
const works = range(300).map((id) => createWork({ id, width: 1000, height: 1000 }));

async function renderFeed(props: Partial<ComponentProps<typeof WorkFeed>>) {
  vi.mocked(inContent).mockResolvedValue({ x: 0, y: 100, width: 300, height: 0 });
  const listeners = new Set<ScrollListener>();
  const contentOffsetRef = { current: { x: 0, y: 0 } };
  const scrollTo = vi.fn();
  const scrollContext: ScrollContextValue = {
    scrollHandleRef: { current: { scrollTo, scrollToNode: () => {} } },
    scrollViewRef: { current: null },
    contentOffsetRef,
    layoutMeasurementRef: { current: null },
    contentSizeRef: { current: null },
    scrollLocked: false,
    addListener: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const createFeed = (changes: typeof props) => (
    <ScrollContext value={scrollContext}>
      <WorkFeed
        collectionId="feed/popular/"
        containerHeight={500}
        containerWidth={300}
        insetBottom={50}
        insetTop={20}
        minCols={3}
        workDetailRouteName="feed-work-detail"
        works={works}
        {...props}
        {...changes}
      />
    </ScrollContext>
  );
  const { rerender } = renderInApp(createFeed({}));
  await act(() => new Promise((done) => setTimeout(done, 5)));

  return {
    scrollTo,
    change: (changes: typeof props) => rerender(createFeed(changes)),
    scroll: (y: number) =>
      act(() => {
        contentOffsetRef.current = { x: 0, y };
        const event = {
          nativeEvent: { contentOffset: { x: 0, y } },
        } as NativeSyntheticEvent<NativeScrollEvent>;
        for (const listener of listeners) listener(event);
      }),
  };
}

const getShownIds = () =>
  [...document.querySelectorAll('img')]
    .flatMap((image) => /uuid-(\d+)_/.exec(image.src)?.[1] ?? [])
    .map(Number);

test('only the works around the visible part are drawn', async () => {
  const { scroll } = await renderFeed({});
  expect(getShownIds()[0]).toBe(works[0]!.id);
  expect(getShownIds().length).toBeLessThan(40);

  scroll(5000);
  const shown = getShownIds();
  expect(shown).toContain(works[150]!.id);
  expect(shown).not.toContain(works[0]!.id);
  expect(shown.length).toBeLessThanOrEqual(70);
});

test('a photo below the edge is drawn once, with its heart; one in sight fades in first', async () => {
  await renderFeed({ insetTop: 100 });
  const inSight = 12; // four rows, the last of them partly
  expect(screen.getAllByRole('button', { name: /^Love:/ })).toHaveLength(getShownIds().length - inSight);
});

test('of low works, many to a screen, fewer screens are drawn', async () => {
  const { scroll } = await renderFeed({ works: works.map((work) => ({ ...work, width: 3000 })) });
  scroll(1500);
  expect(getShownIds().length).toBeGreaterThan(45);
  expect(getShownIds().length).toBeLessThanOrEqual(70);
});

test('the next page is asked for within three screens of the end, unless something is wrong', async () => {
  const fetchMore = vi.fn();
  const { scroll, change } = await renderFeed({ fetchMore });
  scroll(8000);
  expect(fetchMore).not.toHaveBeenCalled();
  scroll(9000);
  expect(fetchMore).toHaveBeenCalledTimes(1);

  change({ fetchMore, error: new Error('offline') });
  scroll(9500);
  expect(fetchMore).toHaveBeenCalledTimes(1);
  await act(async () => fireEvent.click(screen.getByText('Retry')));
  expect(fetchMore).toHaveBeenCalledTimes(2);
});

test.each([
  { name: 'hidden below the top bar', scrollTop: 1000, index: 27, y: 980 },
  { name: 'hidden below the bottom bar', scrollTop: 1000, index: 39, y: 1100 },
  { name: 'in sight', scrollTop: 1000, index: 33, y: null },
])('a work that the detail screen turns to comes into sight: $name', async ({ scrollTop, index, y }) => {
  const { scroll, change, scrollTo } = await renderFeed({});
  scroll(scrollTop);
  change({ focusedSlug: works[index]!.slug });
  if (y === null) expect(scrollTo).not.toHaveBeenCalled();
  else expect(scrollTo).toHaveBeenCalledExactlyOnceWith({ x: 0, y, animated: false });
});

test('a detail screen that nears the last photo brings the next page, though nothing scrolls below it', async () => {
  const fetchMore = vi.fn();
  const { change } = await renderFeed({ fetchMore });
  change({ fetchMore, focusedSlug: works[90]!.slug });
  expect(fetchMore).not.toHaveBeenCalled();
  change({ fetchMore, focusedSlug: works[290]!.slug });
  expect(fetchMore).toHaveBeenCalledTimes(1);
  change({ fetchMore, focusedSlug: works[291]!.slug });
  expect(getShownIds()).toContain(works[291]!.id); // the grid is ready for the way back
});

test('an empty list says so', async () => {
  await renderFeed({ works: [] });
  expect(screen.getByText('No results')).toBeTruthy();
});
