import { createContext, useContext, useState, useSyncExternalStore } from 'react';

import { createListeners } from '@/core/createListeners';
import { InvariantError, isRecord } from '@/core/errors';
import { useScreenNavigation } from '@/core/screenNavigation';

import { makeKeyedRecord } from './keyedRecord';
import { getEmptyStoreState, type StoreState } from './storeState';

/** Only the changed keys, or nothing when there is no change. */
export type StoreChange = Partial<StoreState> | null | undefined | void;

export interface Store {
  readonly getState: () => StoreState;
  /** Updaters are pure: they get the latest state and leave it as it is. */
  readonly setState: (change: StoreChange | ((state: StoreState) => StoreChange)) => void;
  /** Forgets every record, as after a logout. */
  readonly clear: () => void;
  readonly subscribe: (listener: () => void) => () => void;
}

export const StoreContext = createContext<{ readonly store: Store } | null>(null);

export function createStore(initialState: StoreState): Store {
  let state = initialState;
  const { subscribe, tell } = createListeners();

  return {
    getState: () => state,
    setState(change) {
      const partial = typeof change === 'function' ? change(state) : change;
      if (!partial || !hasNews(partial, state)) return;

      for (const value of Object.values(partial)) {
        if (isRecord(value) && !Array.isArray(value)) makeKeyedRecord(value);
        if (__DEV__) freezeDeep(value);
      }
      state = { ...state, ...partial };
      tell();
    },
    clear() {
      state = getEmptyStoreState();
      tell();
    },
    subscribe,
  };
}

export function useStore(): Store {
  const value = useContext(StoreContext);
  if (!value) throw new InvariantError('Missing store context');
  return value.store;
}

/**
 * Reads a value from the store and draws the view again when that value changes. A view under other screens sleeps, and
 * catches up when its screen comes back to the front.
 */
export function useStoreStateSelector<TValue>(
  selector: (state: StoreState) => TValue,
  isEqual: (a: TValue, b: TValue) => boolean = Object.is,
  { unsubscribeOnBlur = true }: { unsubscribeOnBlur?: boolean } = {},
): TValue {
  const store = useStore();
  // The events, not `useIsFocused`: that would draw every selecting view each time a screen comes or goes.
  const navigation = useScreenNavigation();
  const [select] = useState(createSelection<TValue>);

  const subscribe = (onChange: () => void) => {
    if (!navigation || !unsubscribeOnBlur) return store.subscribe(onChange);

    const endStore = store.subscribe(() => {
      if (navigation.isFocused()) onChange();
    });
    const endFocus = navigation.addListener('focus', onChange);
    return () => {
      endStore();
      endFocus();
    };
  };
  const getValue = () => select(store.getState(), selector, isEqual);
  return useSyncExternalStore(subscribe, getValue, getValue);
}

/** True for the same value, and for two records with identical values under the same keys. */
export function shallowEqual(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (!isRecord(a) || !isRecord(b)) return false;

  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length &&
    keys.every((key) => Object.hasOwn(b, key) && Object.is(a[key], b[key]))
  );
}

function hasNews(partial: Partial<StoreState>, state: StoreState): boolean {
  return (Object.keys(partial) as (keyof StoreState)[]).some((key) => partial[key] !== state[key]);
}

/** Remembers the last selection, so that an equal one keeps its identity. */
function createSelection<TValue>() {
  let last: { state: StoreState; selector: (state: StoreState) => TValue; value: TValue } | undefined;

  return (
    state: StoreState,
    selector: (state: StoreState) => TValue,
    isEqual: (a: TValue, b: TValue) => boolean,
  ): TValue => {
    if (last?.state === state && last.selector === selector) return last.value;

    const value = selector(state);
    last = { state, selector, value: last && isEqual(last.value, value) ? last.value : value };
    return last.value;
  };
}

/** Goes only into what is new: records already in the store are frozen. */
function freezeDeep(value: unknown): void {
  if (!isRecord(value) || Object.isFrozen(value)) return;
  const prototype: unknown = Object.getPrototypeOf(value);
  if (!Array.isArray(value) && prototype !== null && Object.getPrototypeOf(prototype) !== null) return; // a class

  Object.freeze(value);
  for (const entry of Object.values(value)) freezeDeep(entry);
}
