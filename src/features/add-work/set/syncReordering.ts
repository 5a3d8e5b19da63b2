import { sendWish } from '@/core/requests/sendWish';
import { reportError } from '@/core/tracking/reportError';

import { getSavedWorkIdOrder, getSortedWorkItems, getSyncedWorks } from './workItems';
import type { WorkCollection } from './workSet';
import type { WorkSetTools } from './workSetTools';

const MOST_SAVES = 50;
const BURST_MS = 60_000;

/** When orders were saved lately, in any set. */
let saveTimes: number[] = [];

/** Saves the order in which the set is shown, once all its works are stored. */
export async function syncReordering(
  tools: WorkSetTools,
  { reorderWorks }: Pick<WorkCollection, 'reorderWorks'>,
): Promise<void> {
  const workItems = getSortedWorkItems(tools.getItemsById());
  if (!reorderWorks || workItems.some(({ status }) => status !== 'synced')) return;

  const workIds = getSyncedWorks(workItems).map(({ id }) => id);
  const savedWorkIdOrder = getSavedWorkIdOrder(workItems);
  if (isInOrder(workIds.map((id) => savedWorkIdOrder[id]!))) return;
  stopEndlessSaves({
    savedWorkIdOrder,
    syncedWorkIds: workIds,
    statuses: workItems.map(({ status }) => status),
  });

  tools.dispatch({
    type: 'ITEMS_ORDER_SAVED',
    savedWorkIdOrder: Object.fromEntries(workIds.map((id, order) => [id, order])),
  });
  await new Promise<void>((resolve, reject) => {
    void sendWish(`work-set/${tools.setId}/order`, {
      send: () => reorderWorks(workIds),
      onSent: () => resolve(),
      onRefused: reject,
    });
  });
}

/** Two works in one place are no order. */
function isInOrder(orders: readonly number[]): boolean {
  return orders.every((order, index) => index === 0 || orders[index - 1]! < order);
}

/** A set that asks again and again by itself would never stop. */
function stopEndlessSaves(extra: Record<string, unknown>) {
  const now = Date.now();
  saveTimes = [...saveTimes.filter((time) => now - time < BURST_MS), now];
  if (saveTimes.length <= MOST_SAVES) return;
  const error = new Error('Excessive reordering detected');
  reportError(error, { extra });
  throw error;
}
