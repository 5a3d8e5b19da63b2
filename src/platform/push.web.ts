import type { ForegroundAnswer, NativePushToken, PushMessage, PushPermission, PushTap } from './push.types';

// Browser tests send notifications as window events whose detail is the message.
const ARRIVAL_EVENT = 'pelgra:push';
const TAP_EVENT = 'pelgra:push-tap';

declare global {
  interface Window {
    /** Browser tests choose here what the member answers; without an answer it is no. */
    pelgraPushPermission?: 'granted' | 'denied';
  }
}

export async function getPermission(): Promise<PushPermission> {
  return { status: window.pelgraPushPermission ?? 'denied' };
}

export const askPermission = getPermission;

export async function getNativeToken(): Promise<NativePushToken> {
  return { type: 'web', data: 'browser-token' };
}

export async function getPushToken(
  _projectId: string | undefined,
  _native: NativePushToken,
): Promise<string> {
  return 'browser-push-token';
}

let endForeground: (() => void) | undefined;

export function setForegroundHandler(handler: (message: PushMessage) => Promise<ForegroundAnswer>) {
  endForeground?.();
  endForeground = onMessage(ARRIVAL_EVENT, (message) => void handler(message));
}

export function onTap(listener: (tap: PushTap) => void): () => void {
  return onMessage(TAP_EVENT, (notification) => listener({ notification }));
}

export function getLastTap(): PushTap | null {
  return null;
}

function onMessage(name: string, listener: (message: PushMessage) => void): () => void {
  const handle = (event: Event) => listener((event as CustomEvent<PushMessage>).detail);
  window.addEventListener(name, handle);
  return () => window.removeEventListener(name, handle);
}
