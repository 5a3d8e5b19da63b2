import { getInstallationTimeAsync, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';

import type { AppRelease } from './appRelease.types';

/** The release that the member installed. */
export const appRelease: AppRelease = { version: nativeApplicationVersion, build: nativeBuildVersion };

/** When it came onto this phone, in milliseconds since the epoch. */
export async function getInstallTime(): Promise<number | null> {
  return (await getInstallationTimeAsync()).getTime();
}
