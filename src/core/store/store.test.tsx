import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import type { ContextType } from 'react';

import type { Work } from '@/domain/works/work';

import { createStore, shallowEqual, StoreContext, useStoreStateSelector, type Store } from './store';
import { getEmptyStoreState, type StoreState } from './storeState';

const createWork = (slug: string, changes: Partial<Work> = {}) =>
  ({ slug, loveCount: 0, credits: [], ...changes }) as unknown as Work;

/** Shows one value of the store and counts how often it is drawn. */
function renderSelector<TValue>(
  selector: (state: StoreState) => TValue,
  {
    store = createStore(getEmptyStoreState()),
    isEqual,
    navigation,
    unsubscribeOnBlur,
  }: {
    store?: Store;
    isEqual?: (a: TValue, b: TValue) => boolean;
    navigation?: unknown;
    unsubscribeOnBlur?: boolean;
  } = {},
) {
  const draws: TValue[] = [];
  function Value() {
    const value = useStoreStateSelector(selector, isEqual, { unsubscribeOnBlur });
    draws.push(value);
    return <p>{JSON.stringify(value)}</p>;
  }
  render(
    <NavigationContext.Provider value={navigation as ContextType<typeof NavigationContext>}>
      <StoreContext.Provider value={{ store }}>
        <Value />
      </StoreContext.Provider>
    </NavigationContext.Provider>,
  );
  return { store, draws };
}

test('a change touches its own keys, and no change touches nothing', () => {
  const store = createStore({ ...getEmptyStoreState(), worksBySlug: { a: createWork('a') } });
  const before = store.getState();
  const listener = vi.fn();
  store.subscribe(listener);

  store.setState(() => null);
  store.setState((state) => ({ worksBySlug: state.worksBySlug }));
  expect(store.getState()).toBe(before);
  expect(listener).not.toHaveBeenCalled();

  store.setState({ showingConnectionFinder: true });
  expect(store.getState()).toEqual({ ...before, showingConnectionFinder: true });
  expect(store.getState().worksBySlug).toBe(before.worksBySlug);

  store.clear();
  expect(store.getState()).toEqual({});
  expect(listener).toHaveBeenCalledTimes(2);
});

test('a map answers only for what was put in', () => {
  const store = createStore(getEmptyStoreState());
  store.setState({ worksBySlug: { vela: createWork('vela') } });
  const works = store.getState().worksBySlug!;
  expect(['constructor', '__proto__', 'hasOwnProperty'].map((slug) => works[slug])).toEqual([
    undefined,
    undefined,
    undefined,
  ]);

  store.setState((state) => ({
    worksBySlug: { ...state.worksBySlug, ['__proto__']: createWork('__proto__') },
  }));
  expect(Object.keys(store.getState().worksBySlug!)).toEqual(['vela', '__proto__']);
  expect(store.getState().worksBySlug!.loveCount).toBeUndefined();
});

test('stored records cannot be changed in place', () => {
  const store = createStore(getEmptyStoreState());
  const work = createWork('a', { credits: [{ id: 1 }] as unknown as Work['credits'] });
  store.setState({ worksBySlug: { a: work } });
  expect(() => Object.assign(work, { loveCount: 1 })).toThrow(TypeError);
  expect(() => Object.assign(work.credits[0]!, { id: 2 })).toThrow(TypeError);
});

test('a view is drawn again only when its own value changes', () => {
  const { store, draws } = renderSelector((state) => state.worksBySlug?.a?.loveCount ?? null);
  act(() => store.setState({ worksBySlug: { a: createWork('a', { loveCount: 1 }) } }));
  act(() => store.setState({ worksBySlug: { a: createWork('a', { loveCount: 1 }), b: createWork('b') } }));
  act(() => store.setState({ showingConnectionFinder: true }));
  expect(draws).toEqual([null, 1]);
});

test('a selector may build a new record each time', () => {
  const { store, draws } = renderSelector((state) => ({ open: state.showingConnectionFinder }), {
    isEqual: shallowEqual,
  });
  act(() => store.setState({ profilesBySlug: {} }));
  expect(draws).toHaveLength(1);
  act(() => store.setState({ showingConnectionFinder: true }));
  expect(draws.at(-1)).toEqual({ open: true });
});

test.each([
  { unsubscribeOnBlur: true, shownBehind: 'null' },
  { unsubscribeOnBlur: false, shownBehind: 'true' },
])(
  'behind another screen, with unsubscribeOnBlur $unsubscribeOnBlur',
  ({ unsubscribeOnBlur, shownBehind }) => {
    let focused = true;
    const focusListeners = new Set<() => void>();
    const navigation = {
      isFocused: () => focused,
      addListener(event: string, listener: () => void) {
        if (event === 'focus') focusListeners.add(listener);
        return () => focusListeners.delete(listener);
      },
    };
    const { store } = renderSelector((state) => state.showingConnectionFinder ?? null, {
      navigation,
      unsubscribeOnBlur,
    });

    focused = false;
    act(() => store.setState({ showingConnectionFinder: true }));
    expect(screen.getByText(shownBehind)).toBeTruthy();

    focused = true;
    act(() => focusListeners.forEach((listener) => listener()));
    expect(screen.getByText('true')).toBeTruthy();
  },
);

test.each([
  [undefined, undefined, true],
  [{ a: 1 }, undefined, false],
  [{ a: 1, b: undefined }, { a: 1, c: undefined }, false],
  [{ a: 1, b: 'x' }, { b: 'x', a: 1 }, true],
  [{ a: 1 }, { a: 2 }, false],
  [{ a: {} }, { a: {} }, false],
])('%o and %o are shallowly equal: %s', (a, b, expected) => {
  expect(shallowEqual(a, b)).toBe(expected);
});
