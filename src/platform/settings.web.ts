import Constants from 'expo-constants';

import type { Settings } from './settings.types';

declare global {
  /** Written into the page by whoever serves it, so that one build runs against any address. */
  var pelgraSettings: Settings | undefined;
}

export const settings: Settings = { ...Constants.expoConfig?.extra, ...globalThis.pelgraSettings };

export const localHost = `http://${window.location.hostname}`;
