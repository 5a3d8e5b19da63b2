import { config } from '@/core/settings/config';

import { getAllowedUrl, getNativeLinking, getStateFromAddress, holdArrivals } from './nativeLinking';

const sendLink = (detail: string) => window.dispatchEvent(new CustomEvent('pelgra:address', { detail }));

/** Who uses the app for a while, and what opened meanwhile. */
function use(isLoggedIn: boolean, ...links: string[]): string[] {
  const opened: string[] = [];
  const end = getNativeLinking(isLoggedIn).subscribe((address) => opened.push(address));
  links.forEach(sendLink);
  end();
  return opened;
}

test('a link that a visitor has to log in for opens once, after the login', () => {
  const [first, second] = [`${config.appUrl}/jobs/first`, 'pelgra:///jobs/second'];
  expect(use(false, first, second)).toEqual(['pelgra:///home', 'pelgra:///home']);
  expect(use(true)).toEqual([second]); // the later link took the place of the first
  expect(use(true)).toEqual([]);
});

test('a link that comes before the screens opens with them, once', () => {
  const end = holdArrivals();
  sendLink('pelgra:///jobs/first');
  sendLink('pelgra:///jobs/second');
  end();
  expect(use(true)).toEqual(['pelgra:///jobs/second']);
  expect(use(true)).toEqual([]);
});

test.each(['/ana/verify-ownership?token=t', '/webster'])('%s waits for the login', (path) => {
  const link = config.appUrl + path;
  expect(use(false, link)).toEqual(['pelgra:///home']);
  expect(use(true)).toEqual([link]);
});

test.each([
  { path: '/terms', isLoggedIn: false },
  { path: '/login?target=/jobs', isLoggedIn: false },
  { path: '/ana/verify-ownership?token=t&target=/x%3Fsignup%3Dtrue', isLoggedIn: false },
  { path: '/start?target=/jobs', isLoggedIn: true },
  { path: '/jobs', isLoggedIn: true },
  { path: '/appleby', isLoggedIn: true }, // not "/app"
])('$path opens at once when logged in is $isLoggedIn', ({ path, isLoggedIn }) => {
  expect(getAllowedUrl(config.appUrl + path, isLoggedIn, 'link')).toBe(config.appUrl + path);
});

test('a member has no use for the login', () => {
  expect(getAllowedUrl(`${config.appUrl}/email-login`, true, 'link')).toBe('pelgra:///');
});

test('a notification leads where the service says', () => {
  expect(getAllowedUrl('pelgra:///jobs', false, 'notification')).toBe('pelgra:///jobs');
  expect(use(false)).toEqual([]);
  expect(use(true)).toEqual([]); // nothing was kept for later
});

test.each([
  [`${config.appUrl}/discover`, 'tab-nav-stack'],
  ['pelgra://discover', 'tab-nav-stack'],
  [config.appUrl, 'tab-nav-stack'],
  [`${config.appUrl}.elsewhere.example/discover`, undefined],
  ['https://elsewhere.example/discover', undefined],
])('%s opens %s', (address, name) => {
  expect(getStateFromAddress(address, getNativeLinking(true))?.routes[0]?.name).toBe(name);
});
