import { ApiClient } from '@/core/api/ApiClient';
import { requestNotificationToken } from '@/core/push/pushNotifications';

import { registerDevice } from './registerDevice';

vi.mock('@/platform/push', () => ({
  askPermission: async () => ({ status: 'granted' }),
  getNativeToken: async () => ({ type: 'android', data: 'native' }),
  getPushToken: () => new Promise((resolve) => setTimeout(() => resolve('late'), 8000)),
}));

test.each([
  { who: 'a member gets their notifications all the same', isGone: false, calls: 1 },
  { who: 'a member who has left by then gets none', isGone: true, calls: 0 },
])('where the push token comes late, $who', async ({ isGone, calls }) => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const apiClient = new ApiClient();
  const post = vi.spyOn(apiClient, 'post').mockResolvedValue({ status: 'success', payload: [] });

  const registered = registerDevice(apiClient, requestNotificationToken);
  await vi.advanceTimersByTimeAsync(5000);
  await registered; // nobody is kept waiting
  if (isGone) apiClient.dropOpenRequests();
  await vi.advanceTimersByTimeAsync(5000);
  expect(post).toHaveBeenCalledTimes(calls);
});
