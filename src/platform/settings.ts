import Constants from 'expo-constants';

import type { Settings } from './settings.types';

const expoConfig = Constants.expoConfig;

export const settings: Settings = expoConfig?.extra ?? {};

/** The machine that serves the app in development, over plain HTTP and without a port. */
export const localHost = getLocalHost(expoConfig?.hostUri);

function getLocalHost(hostUri: string | undefined): string {
  const host = hostUri?.replace(/[:/].*$/s, '');
  return `http://${host || 'localhost'}`; // the cable to the phone can stand for the network
}
