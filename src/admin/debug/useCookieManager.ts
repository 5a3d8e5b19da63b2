import { useEffect, useState } from 'react';

import { config } from '@/core/settings/config';
import { clearCookies, readCookies } from '@/platform/cookies';

import { MASK } from './maskSecrets';

/** The cookies of the web app's host, without what they say, and the way to be rid of all. */
export function useCookieManager() {
  const [cookies, setCookies] = useState<string | null>(null);

  useEffect(() => {
    let isCurrent = true;
    describeCookies().then(
      (text) => isCurrent && setCookies(text),
      (error: unknown) => console.log('Unable to read cookies', error),
    );
    return () => {
      isCurrent = false;
    };
  }, []);

  return {
    cookies,
    clearAll: async () => {
      if (await clearCookies()) setCookies(await describeCookies());
    },
  };
}

async function describeCookies(): Promise<string> {
  const found = Object.entries(await readCookies(config.appUrl));
  const appCookies = Object.fromEntries(found.map(([name, cookie]) => [name, { ...cookie, value: MASK }]));
  return JSON.stringify({ appCookies });
}
