import isDeepEqual from 'fast-deep-equal';

import { createListeners } from '@/core/createListeners';
import { normalizeError } from '@/core/errors';

import { createFlag, type Flag } from './createFlag';
import type { EditableWorkSet } from './EditableWorkSetContext';
import {
  aggregateContentCategoriesFromItems,
  aggregateCreditsFromItems,
  getSortedWorkItems,
} from './workItems';
import type { WorkSetState } from './workSet';
import type { WorkSetAction, WorkSetDispatch } from './workSetActions';
import { workSetReducer } from './workSetReducer';

type WorkSetView = Pick<
  EditableWorkSet,
  | 'workItems'
  | 'forProfile'
  | 'collabs'
  | 'aggCredits'
  | 'aggContentCategories'
  | 'isWaitingForConnection'
  | 'isSaving'
> & {
  /** What stopped the set for good. */
  readonly failure: Error | null;
};

export interface WorkSetStore {
  readonly getState: () => WorkSetState;
  /** What the set shows of itself; every part keeps its identity while nothing in it changes. */
  readonly getView: () => WorkSetView;
  readonly dispatch: WorkSetDispatch;
  /** Raised for what waits for the connection, and for edits that are not stored yet. */
  readonly waiting: Flag;
  readonly saving: Flag;
  readonly stop: (failure: unknown) => void;
  readonly subscribe: (listener: () => void) => () => void;
}

/** Holds a set outside the drawn views: what runs in the background reads it as it is now, not as it was drawn. */
export function createWorkSetStore(initialState: WorkSetState): WorkSetStore {
  let state = initialState;
  let view: WorkSetView = {
    ...describe(state),
    isWaitingForConnection: false,
    isSaving: false,
    failure: null,
  };
  const { subscribe, tell } = createListeners();

  function change(changes: Partial<WorkSetView>) {
    view = { ...view, ...changes };
    tell();
  }
  const stop = (failure: unknown) => change({ failure: view.failure ?? normalizeError(failure) });

  return {
    getState: () => state,
    getView: () => view,
    dispatch(action: WorkSetAction) {
      try {
        const next = workSetReducer(state, action);
        if (next === state) return;
        state = next;
        change(describe(next, view));
      } catch (error) {
        stop(error);
      }
    },
    waiting: createFlag((isWaitingForConnection) => change({ isWaitingForConnection })),
    saving: createFlag((isSaving) => change({ isSaving })),
    stop,
    subscribe,
  };
}

function describe({ itemsById, forProfile, collabs }: WorkSetState, last?: WorkSetView) {
  const keep = <TValue>(value: TValue, lastValue: TValue | undefined): TValue =>
    lastValue !== undefined && isDeepEqual(value, lastValue) ? lastValue : value;
  return {
    workItems: getSortedWorkItems(itemsById),
    forProfile,
    collabs,
    aggCredits: keep(aggregateCreditsFromItems(itemsById), last?.aggCredits),
    aggContentCategories: keep(aggregateContentCategoriesFromItems(itemsById), last?.aggContentCategories),
  };
}
