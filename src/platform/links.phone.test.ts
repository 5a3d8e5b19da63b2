import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';

const stored = new Map<string, string>();
vi.mock('./storage', () => ({
  getItem: async (key: string) => stored.get(key) ?? null,
  setItem: async (key: string, value: string) => void stored.set(key, value),
  removeItem: async (key: string) => void stored.delete(key),
}));
vi.mock('./settings', () => ({ settings: { linkHost: 'www.pelgra.com' } }));
vi.mock('expo-web-browser', () => ({
  getCustomTabsSupportingBrowsersAsync: vi.fn(async () => ({ browserPackages: ['org.browser'] })),
  openBrowserAsync: vi.fn(),
}));

test.each([
  { url: 'https://www.pelgra.com/terms', opensBrowser: true },
  { url: 'https://www.pelgra.com.example/terms', opensBrowser: false },
  { url: 'https://vela.example/www.pelgra.com', opensBrowser: false },
  { url: 'mailto:help@www.pelgra.com', opensBrowser: false },
])('$url would come back to the app, and so opens in a browser: $opensBrowser', async (row) => {
  const { openAddress } = await vi.importActual<typeof import('./links')>('./links.ts');
  const openUrl = vi.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(undefined);
  const openBrowser = vi.mocked(openBrowserAsync).mockReset();

  await openAddress(row.url);
  expect(openBrowser.mock.calls).toEqual(
    row.opensBrowser ? [[row.url, { browserPackage: 'org.browser' }]] : [],
  );
  expect(openUrl).toHaveBeenCalledTimes(row.opensBrowser ? 0 : 1);
});

test('what started the app counts once, until something else does', async () => {
  const { forgetLaunch, isNewLaunch } = await vi.importActual<typeof import('./links')>('./links.ts');
  const secret = 'pelgra:///token-login?token=t';
  const answers: boolean[] = [];
  for (const cause of ['pelgra:///jobs', 'pelgra:///jobs', null, 'pelgra:///jobs', secret, secret]) {
    answers.push(await isNewLaunch(cause));
  }
  expect(answers).toEqual([true, false, false, true, true, false]);
  await forgetLaunch();
  expect(await isNewLaunch(secret)).toBe(true);
  expect([...stored.values()].join()).not.toContain('token'); // who reads the storage can't log in with it
});

test('on a phone without a browser, a page of our own does not come back to the app for ever', async () => {
  const { openAddress } = await vi.importActual<typeof import('./links')>('./links.ts');
  const openBrowser = vi.mocked(openBrowserAsync).mockReset();
  vi.mocked(getCustomTabsSupportingBrowsersAsync).mockResolvedValueOnce({
    browserPackages: [],
    servicePackages: [],
  });
  await expect(openAddress('https://www.pelgra.com/terms')).rejects.toThrow('no browser');
  expect(openBrowser).not.toHaveBeenCalled();
});
