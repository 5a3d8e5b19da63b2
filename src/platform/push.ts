import {
  addNotificationResponseReceivedListener,
  AndroidImportance,
  type DevicePushToken,
  getDevicePushTokenAsync,
  getExpoPushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  type Notification,
  requestPermissionsAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';

import type { ForegroundAnswer, NativePushToken, PushMessage, PushPermission, PushTap } from './push.types';

export function getPermission(): Promise<PushPermission> {
  return getPermissionsAsync();
}

export async function askPermission(): Promise<PushPermission> {
  await openChannel(); // Android asks the member only once there is a channel to allow
  return requestPermissionsAsync();
}

export async function getNativeToken(): Promise<NativePushToken> {
  await openChannel(); // older phones never ask
  return getDevicePushTokenAsync();
}

/** What the phone's settings list the app's notifications under; app.config.ts names the same channel. */
async function openChannel() {
  await setNotificationChannelAsync('default', { name: 'Pelgra', importance: AndroidImportance.DEFAULT });
}

/** The app's token at the push service, which stands for the device's own. */
export async function getPushToken(projectId: string | undefined, native: NativePushToken): Promise<string> {
  const token = await getExpoPushTokenAsync({ projectId, devicePushToken: native as DevicePushToken });
  return token.data;
}

/** Decides about each notification that arrives while the app is open. */
export function setForegroundHandler(handler: (message: PushMessage) => Promise<ForegroundAnswer>) {
  setNotificationHandler({
    async handleNotification(notification) {
      const { shouldShowAlert, ...answer } = await handler(toMessage(notification));
      return { ...answer, shouldShowBanner: shouldShowAlert, shouldShowList: shouldShowAlert };
    },
  });
}

/** Tells each press on a notification; gives the end of the subscription. */
export function onTap(listener: (tap: PushTap) => void): () => void {
  const subscription = addNotificationResponseReceivedListener(({ notification }) =>
    listener({ notification: toMessage(notification) }),
  );
  return () => subscription.remove();
}

/** The press that started the app, or the last one since. */
export function getLastTap(): PushTap | null {
  const response = getLastNotificationResponse();
  return response && { notification: toMessage(response.notification) };
}

function toMessage({ date, request: { identifier, content, trigger } }: Notification): PushMessage {
  const { title, subtitle, body, badge, sound } = content;
  const data = content.data ?? {}; // a notification without data comes with null
  return { date, request: { identifier, content: { title, subtitle, body, data, badge, sound }, trigger } };
}
