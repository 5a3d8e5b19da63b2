import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';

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

test.each([
  { url: null, link: null },
  { url: 'pelgra:///jobs?q=a#pressed=1700', link: { address: 'pelgra:///jobs?q=a', pressedAt: 1700 } },
])('the phone starts the app with $url', async ({ url, link }) => {
  const { getLaunchLink } = await vi.importActual<typeof import('./links')>('./links.ts');
  vi.spyOn(Linking, 'getInitialURL').mockResolvedValue(url);
  expect(await getLaunchLink()).toEqual(link);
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
