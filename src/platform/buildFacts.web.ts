import type { BuildFacts } from './buildFacts.types';

export function getBuildFacts(): BuildFacts {
  const { locale, timeZone } = Intl.DateTimeFormat().resolvedOptions();
  return {
    appOwnership: 'browser',
    nativeAppVersion: null,
    nativeBuildVersion: null,
    runtimeVersion: null,
    platform: { web: navigator.userAgent },
    manifest2: null,
    Localization: { locale, locales: navigator.languages, timezone: timeZone },
  };
}
