import { monitorPendingAutoUpdates } from './monitorPendingAutoUpdates';
import type { AutoUpdateStatus } from './useAutoUpdater';

/** How long the wait for an update takes, in milliseconds. */
async function measureWait(
  status: AutoUpdateStatus,
  changes: Readonly<Record<number, AutoUpdateStatus>> = {},
) {
  vi.useFakeTimers({ now: 0 });
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const statusRef = { current: status };
  for (const [time, next] of Object.entries(changes))
    setTimeout(() => (statusRef.current = next), Number(time));

  let duration = -1;
  void monitorPendingAutoUpdates(statusRef).then(() => (duration = Date.now()));
  await vi.runAllTimersAsync();
  return duration;
}

test.each<[AutoUpdateStatus, Record<number, AutoUpdateStatus>, number]>([
  ['checked', {}, 0],
  ['unchecked', {}, 500], // the check never starts
  ['unchecked', { 100: 'checking', 1400: 'checked' }, 1500],
  ['checking', {}, 30_000], // the check never ends
])('%s, then %o: %i ms', async (status, changes, duration) => {
  expect(await measureWait(status, changes)).toBe(duration);
});
