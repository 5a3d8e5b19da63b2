import type { DeviceInfo, DeviceLocale } from './device.types';

export const deviceInfo: DeviceInfo = {
  osName: 'Android',
  osVersion: null,
  manufacturer: null,
  modelName: 'Browser',
  modelId: null,
  brand: 'Web',
};

export const projectId: string | undefined = undefined;

export function getLocales(): DeviceLocale[] {
  return navigator.languages.map((languageTag) => {
    const { language, region } = new Intl.Locale(languageTag);
    return { languageTag, languageCode: language, regionCode: region ?? null };
  });
}

export function getTimezone(): string {
  return Intl.DateTimeFormat().resolvedOptions().timeZone;
}

export function isTablet(): boolean | null {
  return null;
}

export async function lockPortrait(): Promise<void> {}
