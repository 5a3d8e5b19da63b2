import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Text } from 'react-native';

import { FlatListWithContext } from './FlatListWithContext';
import {
  type ScrollContextValue,
  type ScrollHandle,
  useScrollContext,
  windowScrollContextRef,
} from './ScrollContext';
import { ScrollViewWithContext } from './ScrollViewWithContext';
import { mayRestore } from './useRestoreScroll';

test('listeners hear of each scroll and may end themselves meanwhile', () => {
  vi.useFakeTimers();
  const seen: string[] = [];
  let context!: ScrollContextValue;
  render(
    <ScrollViewWithContext onScroll={() => seen.push('caller')} testID="view">
      <Inside onContext={(value) => (context = value)} />
    </ScrollViewWithContext>,
  );
  const endFirst = context.addListener!(() => {
    seen.push('first');
    endFirst();
  });
  context.addListener!(() => seen.push(`second at ${context.contentOffsetRef.current?.y}`));

  scroll(screen.getByTestId('view'), 40);
  vi.advanceTimersByTime(20);
  scroll(screen.getByTestId('view'), 90);
  expect(seen).toEqual(['caller', 'first', 'second at 40', 'caller', 'second at 90']);
});

test('a scroll view keeps its place while another screen covers it', () => {
  vi.useFakeTimers();
  let context!: ScrollContextValue;
  render(
    <ScrollViewWithContext testID="view">
      <Inside onContext={(value) => (context = value)} />
    </ScrollViewWithContext>,
  );
  const view = screen.getByTestId('view');
  const width = vi.spyOn(view, 'offsetWidth', 'get').mockReturnValue(390);
  scroll(view, 700);
  width.mockReturnValue(0);
  view.scrollTop = 0; // as a browser has it for what is hidden
  vi.advanceTimersByTime(200); // the end of the scrolling is told late
  expect(context.contentOffsetRef.current?.y).toBe(700);
});

test('a list scrolls on the next turn, a plain scroll view at once', () => {
  vi.useFakeTimers();
  const view = createRef<ScrollHandle>();
  const list = createRef<ScrollHandle>();
  render(
    <>
      <ScrollViewWithContext ref={view} testID="view" />
      <FlatListWithContext data={[1]} ref={list} renderItem={() => null} testID="list" />
    </>,
  );
  view.current?.scrollTo({ y: 70, animated: false });
  list.current?.scrollTo({ y: 70, animated: false });
  expect([getTop('view'), getTop('list')]).toEqual([70, 0]);
  vi.runAllTimers();
  expect(getTop('list')).toBe(70);
});

test('a scroll view returns to its place on the same screen, for the same content', () => {
  const show = (restoreScrollKey: string, routeKey = 'profile-1') =>
    render(
      <NavigationRouteContext value={{ key: routeKey, name: 'profile' }}>
        <ScrollViewWithContext id="profile" restoreScrollKey={restoreScrollKey} testID="view">
          <Inside onContext={(context) => (start = context.initialContentOffset?.y)} />
        </ScrollViewWithContext>
      </NavigationRouteContext>,
    );
  let start: number | undefined;
  const first = show('ana');
  scroll(screen.getByTestId('view'), 300);
  first.unmount();

  show('ana', 'profile-2').unmount();
  expect(start).toBeUndefined();
  show('ben').unmount();
  expect(start).toBeUndefined();
  show('ana');
  expect([start, getTop('view')]).toEqual([300, 300]);
});

test.each([
  { name: 'for the same key', savedKey: 12, restoreKey: 12, gives: true },
  { name: 'not for another', savedKey: 12, restoreKey: 20, gives: false },
  {
    name: 'by the rule of the caller',
    savedKey: 12,
    restoreKey: 20,
    rule: (key: unknown) => key === 12,
    gives: true,
  },
  { name: 'never when it is switched off', savedKey: 12, restoreKey: 12, rule: false as const, gives: false },
])('a position comes back $name', ({ savedKey, restoreKey, rule, gives }) => {
  expect(mayRestore(savedKey, rule, restoreKey)).toBe(gives);
});

test('the scroll view of the window can be found from anywhere while it is there', () => {
  const view = render(<ScrollViewWithContext id="window" />);
  expect(windowScrollContextRef.current?.id).toBe('window');
  view.unmount();
  expect(windowScrollContextRef.current).toBeNull();
});

function Inside({ onContext }: { readonly onContext: (context: ScrollContextValue) => void }) {
  onContext(useScrollContext());
  return <Text>inside</Text>;
}

function scroll(element: HTMLElement, top: number) {
  element.scrollTop = top;
  act(() => void fireEvent.scroll(element));
}

function getTop(testID: string) {
  return screen.getByTestId(testID).scrollTop;
}
