import type { ApiClient } from '@/core/api/ApiClient';
import { type NotificationToken, registerNotificationToken } from '@/core/push/pushNotifications';
import { waitAtMost } from '@/core/requests/waitAtMost';

/** Sends the member's notifications to this device. It never fails, and nobody waits long for it. */
export async function registerDevice(
  apiClient: ApiClient,
  getToken: () => Promise<NotificationToken | null>,
): Promise<void> {
  try {
    const token = await getToken();
    if (!token) return;
    await waitAtMost(registerNotificationToken(apiClient, token.expo, token.native));
  } catch (error) {
    console.log('Failed to register notification token', error);
  }
}
