import type { InitialState } from '@react-navigation/native';

import { isRecord } from '@/core/errors';
import { getItem, removeItem, setItem } from '@/platform/storage';

interface SavedAppState {
  readonly navState: InitialState;
  /** Who left these screens; a visitor has no slug. */
  readonly viewerSlug?: string;
  /** The link that brought a visitor, who has to log in for it. */
  readonly heldLink?: string | null;
  readonly savedAt: number;
}

const KEY = 'savedState';

/** Keeps the open screens for the next start. */
export async function saveAppState(state: Omit<SavedAppState, 'savedAt'>): Promise<void> {
  try {
    await setItem(KEY, JSON.stringify({ ...state, savedAt: Date.now() }, dropSecrets));
  } catch (error) {
    console.log('Unable to save state', error);
    await clearSavedAppState();
  }
}

export async function getSavedAppState(): Promise<SavedAppState | null> {
  try {
    const state: unknown = JSON.parse((await getItem(KEY)) ?? 'null');
    return isRecord(state) && isRecord(state.navState) ? (state as unknown as SavedAppState) : null;
  } catch {
    return null;
  }
}

export async function clearSavedAppState(): Promise<void> {
  try {
    await removeItem(KEY);
  } catch (error) {
    console.log('Unable to remove state', error);
  }
}

/** Whoever reads the device's storage must not log in with a link that the member once opened. */
function dropSecrets(key: string, value: unknown): unknown {
  if (key === 'token' || key === 'invite') return undefined;
  return typeof value === 'string' && hasSecret(value) ? undefined : value;
}

export const hasSecret = (address: string): boolean => /[?&](token|invite)=/.test(address);
