import {
  type DismissedBroadcastState,
  getDismissedBroadcastStates,
  isBroadcastDismissed,
  setDismissedBroadcastStates,
} from './dismissedBroadcasts';

const DAY = 86_400_000;
const NOW = 1_700_000_000_000;

test.each<{ name: string; state: DismissedBroadcastState; isDismissed: boolean }>([
  { name: 'for good', state: 7, isDismissed: true },
  {
    name: 'without an end',
    state: { broadcastId: 7, dateDismissed: NOW - 99 * DAY, dismissTimeoutMs: null },
    isDismissed: true,
  },
  {
    name: 'for another day',
    state: { broadcastId: 7, dateDismissed: NOW - 6 * DAY, dismissTimeoutMs: 7 * DAY },
    isDismissed: true,
  },
  {
    name: 'for a week that is over',
    state: { broadcastId: 7, dateDismissed: NOW - 7 * DAY, dismissTimeoutMs: 7 * DAY },
    isDismissed: false,
  },
])('a broadcast that was put away $name: $isDismissed', async ({ state, isDismissed }) => {
  vi.useFakeTimers({ toFake: ['Date'], now: NOW });
  await setDismissedBroadcastStates([state]);
  expect(isBroadcastDismissed(7, await getDismissedBroadcastStates())).toBe(isDismissed);
});
