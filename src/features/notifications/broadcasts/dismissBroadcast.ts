import { createQueue } from '@/core/requests/createQueue';
import type { BroadcastMessage } from '@/member/news/broadcastMessage';
import {
  getDismissedBroadcastStates,
  isBroadcastDismissed,
  setDismissedBroadcastStates,
} from '@/member/news/dismissedBroadcasts';

const inOrder = createQueue();

/** Notes on this device that a broadcast was put away; the first time counts. */
export function dismissBroadcast({
  id,
  dismissTimeoutMs = null,
}: Pick<BroadcastMessage, 'id'> & Partial<BroadcastMessage>): Promise<void> {
  return inOrder(async () => {
    const states = await getDismissedBroadcastStates();
    if (isBroadcastDismissed(id, states)) return;
    const state = { broadcastId: id, dateDismissed: Date.now(), dismissTimeoutMs };
    await setDismissedBroadcastStates([...states, state]);
  });
}
