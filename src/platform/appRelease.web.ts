import type { AppRelease } from './appRelease.types';

export const appRelease: AppRelease = { version: 'web', build: '0' };

export async function getInstallTime(): Promise<number | null> {
  return null;
}
