import type { ApiClient } from '@/core/api/ApiClient';

import { registerNotificationToken, requestNotificationToken } from './pushNotifications';

const push = vi.hoisted(() => ({
  askPermission: vi.fn(),
  getNativeToken: vi.fn(),
  getPushToken: vi.fn(async () => 'expo-token'),
}));
vi.mock('@/platform/push', () => push);
vi.mock('@/platform/device', () => ({ deviceInfo: { brand: 'A', modelName: 'B' }, projectId: 'project' }));

test.each([
  { status: 'granted', data: 'native', token: { expo: 'expo-token', native: 'native' } },
  { status: 'granted', data: { endpoint: 'x' }, token: { expo: 'expo-token', native: null } },
  { status: 'denied', data: 'native', token: null },
])('permission $status with the native token $data gives $token', async ({ status, data, token }) => {
  push.askPermission.mockResolvedValue({ status });
  push.getNativeToken.mockResolvedValue({ type: 'android', data });
  expect(await requestNotificationToken()).toEqual(token);
});

test('a phone that gives no token counts as a refusal', async () => {
  const log = vi.spyOn(console, 'log').mockReturnValue();
  push.askPermission.mockResolvedValue({ status: 'granted' });
  push.getNativeToken.mockRejectedValue(new Error('no services'));
  expect(await requestNotificationToken()).toBeNull();
  expect(log).toHaveBeenCalledWith('Unable to register notification token', expect.any(Error));
  log.mockRestore();
});

test('the service learns which device the tokens belong to', async () => {
  const post = vi.fn();
  await registerNotificationToken({ post } as unknown as ApiClient, 'expo-token', null);
  expect(post).toHaveBeenCalledWith('/v2/current-profile/register-device', {
    token: 'expo-token',
    nativeToken: null,
    deviceName: 'A B',
  });
});
