import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';

import type { AppRelease } from './appRelease.types';

/** The release that the member installed. */
export const appRelease: AppRelease = { version: nativeApplicationVersion, build: nativeBuildVersion };
