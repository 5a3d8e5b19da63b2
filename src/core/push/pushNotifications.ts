import type { ApiClient } from '@/core/api/ApiClient';
import { isRecord } from '@/core/errors';
import { projectId } from '@/platform/device';
import { askPermission, getNativeToken, getPushToken } from '@/platform/push';

import { deviceName } from './deviceName';

export {
  getPermission as getNotificationPermission,
  /** Tells each press on a push notification. */
  onTap as subscribeToNotificationResponse,
} from '@/platform/push';
/** The member's press on a push notification. */
export type { PushTap as NotificationResponse } from '@/platform/push.types';

/** The data of a notification that concerns a member. */
interface NotificationPushData {
  readonly notificationType: string;
  readonly toProfileId: number;
  readonly fromProfile: Readonly<Record<string, unknown>>;
  /** The web path that a press opens. */
  readonly path?: unknown;
  readonly submissionId?: unknown;
  readonly contentId?: unknown;
}

export interface NotificationToken {
  /** The app's token at the push service. */
  readonly expo: string;
  /** The device's own. */
  readonly native: string | null;
}

export function isNotificationPushData(value: unknown): value is NotificationPushData {
  return (
    isRecord(value) &&
    typeof value.notificationType === 'string' &&
    typeof value.toProfileId === 'number' &&
    isRecord(value.fromProfile)
  );
}

/** The push service may take long, or never answer: keep nobody waiting for it. */
export async function getNotificationToken(): Promise<NotificationToken> {
  const native = await getNativeToken();
  const expo = await getPushToken(projectId, native);
  return { expo, native: typeof native.data === 'string' ? native.data : null };
}

/** Asks the member first; null when the answer is no. */
export async function requestNotificationToken(): Promise<NotificationToken | null> {
  try {
    const { status } = await askPermission();
    return status === 'granted' ? await getNotificationToken() : null;
  } catch (error) {
    console.log('Unable to register notification token', error);
    return null;
  }
}

/** Sends this member's pushes to this device. */
export async function registerNotificationToken(
  apiClient: ApiClient,
  token: string,
  nativeToken: string | null,
): Promise<void> {
  await apiClient.post('/v2/current-profile/register-device', {
    token,
    nativeToken,
    deviceName,
  });
}
