import CookieManager from '@preeternal/react-native-cookie-manager';

import type { Cookies } from './cookies.types';

/** The cookies that requests to this address carry, by name. Embedded web pages share them. */
export async function readCookies(url: string): Promise<Cookies> {
  return { ...(await CookieManager.get(url)) };
}

/** Removes every cookie, the login's too. */
export async function clearCookies(): Promise<boolean> {
  return CookieManager.clearAll();
}
