import Constants from 'expo-constants';
import { brand, manufacturer, modelId, modelName, osName, osVersion } from 'expo-device';
import { getLocales as getDeviceLocales } from 'expo-localization';
import { lockAsync, OrientationLock } from 'expo-screen-orientation';

import type { DeviceInfo, DeviceLocale } from './device.types';

export const deviceInfo: DeviceInfo = {
  osName,
  osVersion,
  manufacturer,
  modelName,
  modelId: modelId as string | null,
  brand,
};

const extra = Constants.expoConfig?.extra as { readonly eas?: { readonly projectId?: string } } | undefined;

/** The app's id at the push service. */
export const projectId: string | undefined = extra?.eas?.projectId ?? Constants.easConfig?.projectId;

/** The member's languages, the preferred one first. */
export function getLocales(): DeviceLocale[] {
  return getDeviceLocales().map(({ languageTag, languageCode, regionCode }) => ({
    languageTag,
    languageCode,
    regionCode,
  }));
}

/** Null: Android has no sharp line between phones and tablets. */
export function isTablet(): boolean | null {
  return null;
}

export async function lockPortrait(): Promise<void> {
  await lockAsync(OrientationLock.PORTRAIT_UP);
}
