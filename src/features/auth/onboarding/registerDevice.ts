import type { ApiClient } from '@/core/api/ApiClient';
import { type NotificationToken, registerNotificationToken } from '@/core/push/pushNotifications';
import { waitAtMost } from '@/core/requests/waitAtMost';

/** Sends the member's notifications to this device. It never fails, and nobody waits long for a slow push service. */
export async function registerDevice(
  apiClient: ApiClient,
  getToken: () => Promise<NotificationToken | null>,
): Promise<void> {
  const hasMemberLeft = apiClient.watchMember();
  const register = async () => {
    const token = await getToken();
    if (token && !hasMemberLeft()) await registerNotificationToken(apiClient, token.expo, token.native);
  };
  await waitAtMost(
    register().catch((error: unknown) => console.log('Failed to register notification token', error)),
  );
}
