import { isRecord } from '@/core/errors';
import { getValue, removeValue, setValue } from '@/core/storage/storage';
import { getLastTap } from '@/platform/push';
import type { PushTap } from '@/platform/push.types';

const KEY = 'pressedNotification';

let handedOn: PushTap | null = null;
let taking: Promise<void> | undefined;

/** The press on a notification that started the app, or the last one since; also if the app has started anew for it. */
export const getLaunchTap = (): PushTap | null => getLastTap() ?? handedOn;

/** For the next run of the app: the phone forgets a press when the app starts anew. */
export const handOnTap = (tap: PushTap): Promise<void> => setValue(KEY, tap);
export const dropHandedOnTap = (): Promise<void> => removeValue(KEY);

/** Takes what the last run handed on, for this one alone. */
export function takeHandedOnTap(): Promise<void> {
  taking ??= take().catch((error: unknown) => console.log('Unable to read the pressed notification', error));
  return taking;
}

async function take() {
  const tap = await getValue(KEY);
  if (tap === null) return;
  await removeValue(KEY);
  if (isTap(tap)) handedOn = tap;
}

function isTap(value: unknown): value is PushTap {
  const request = isRecord(value) && isRecord(value.notification) ? value.notification.request : null;
  return isRecord(request) && typeof request.identifier === 'string' && isRecord(request.content);
}
