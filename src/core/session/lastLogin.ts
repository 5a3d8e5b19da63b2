import { isRecord } from '@/core/errors';
import { getValue, removeValue, setValue } from '@/core/storage/storage';

const loginMethods = ['password', 'facebook', 'apple', 'google'] as const;

export type LoginMethod = (typeof loginMethods)[number];

/** Who logged in last on this device, and how. It outlasts the logout, to greet a returning member. */
export interface LastLoginInfo {
  readonly profileId: number;
  readonly fullName: string;
  readonly loginMethod: LoginMethod;
  /** Only for a login with a password. */
  readonly email: string | null;
}

const STORAGE_KEY = 'pelgraLastLoginInfo';

export async function getLastLoginInfo(): Promise<LastLoginInfo | null> {
  const info = await getValue(STORAGE_KEY);
  return isLastLoginInfo(info) ? info : null;
}

export async function saveLastLoginInfo(info: LastLoginInfo): Promise<void> {
  try {
    await setValue(STORAGE_KEY, info);
  } catch {
    console.log('Failed to save last login info');
  }
}

export async function removeLastLoginInfo(): Promise<void> {
  try {
    await removeValue(STORAGE_KEY);
  } catch {
    console.log('Failed to remove last login info');
  }
}

function isLastLoginInfo(value: unknown): value is LastLoginInfo {
  return (
    isRecord(value) &&
    typeof value.profileId === 'number' &&
    typeof value.fullName === 'string' &&
    (loginMethods as readonly unknown[]).includes(value.loginMethod) &&
    (typeof value.email === 'string' || value.email === null)
  );
}
