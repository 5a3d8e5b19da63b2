import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { getCalendars, getLocales } from 'expo-localization';
import { manifest, runtimeVersion } from 'expo-updates';

import type { BuildFacts } from './buildFacts.types';

export function getBuildFacts(): BuildFacts {
  const locales = getLocales();
  const { currencyCode, decimalSeparator, digitGroupingSeparator, regionCode, ...locale } = locales[0];
  return {
    appOwnership: Constants.executionEnvironment,
    nativeAppVersion: nativeApplicationVersion,
    nativeBuildVersion,
    runtimeVersion,
    platform: Constants.platform,
    manifest2: manifest,
    Localization: {
      currency: currencyCode,
      decimalSeparator,
      digitGroupingSeparator,
      isMetric: locale.measurementSystem === 'metric',
      isRTL: locale.textDirection === 'rtl',
      locale: locale.languageTag,
      locales: locales.map(({ languageTag }) => languageTag),
      timezone: getCalendars()[0].timeZone,
      region: regionCode,
    },
  };
}
