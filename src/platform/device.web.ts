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
  return navigator.languages.flatMap((tag) => {
    // Some browsers hand on the system's own form, such as "en-US@posix".
    const languageTag = tag.replace(/[@.].*$/, '');
    const locale = parseLocale(languageTag);
    return locale ? { languageTag, languageCode: locale.language, regionCode: locale.region ?? null } : [];
  });
}

function parseLocale(languageTag: string): Intl.Locale | null {
  try {
    return new Intl.Locale(languageTag);
  } catch {
    return null;
  }
}

export function isTablet(): boolean | null {
  return null;
}

export async function lockPortrait(): Promise<void> {}
