import { isRecord } from '@/core/errors';
import { getValue, setValue } from '@/core/storage/storage';

/** A broadcast that the member put away on this device; older versions stored only its id. */
export type DismissedBroadcastState =
  | number
  | {
      readonly broadcastId: number;
      readonly dateDismissed: number;
      readonly dismissTimeoutMs: number | null;
    };

const STORAGE_KEY = 'pelgraDismissedBroadcasts';

/** Those that still hold: some broadcasts may come back after a while. */
export async function getDismissedBroadcastStates(): Promise<DismissedBroadcastState[]> {
  const states = await getValue(STORAGE_KEY);
  return Array.isArray(states) ? states.filter(isDismissedBroadcastState).filter(isInForce) : [];
}

/** Replaces the whole list. */
export async function setDismissedBroadcastStates(states: readonly DismissedBroadcastState[]): Promise<void> {
  await setValue(STORAGE_KEY, states);
}

export function isBroadcastDismissed(id: number, states: readonly DismissedBroadcastState[]): boolean {
  return states.some((state) => (typeof state === 'number' ? state : state.broadcastId) === id);
}

function isInForce(state: DismissedBroadcastState): boolean {
  return (
    typeof state === 'number' ||
    !state.dismissTimeoutMs ||
    Date.now() < state.dateDismissed + state.dismissTimeoutMs
  );
}

function isDismissedBroadcastState(value: unknown): value is DismissedBroadcastState {
  return typeof value === 'number' || (isRecord(value) && typeof value.broadcastId === 'number');
}
