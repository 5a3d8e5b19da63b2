import { renderHook } from '@testing-library/react';

import { config } from '@/core/settings/config';
import { followLink, useLinksWait } from '@/navigation/waitingLinks';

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

test('a link that is pressed while the app starts, and has started it, opens once', async () => {
  window.history.replaceState(null, '', '/contact');
  const end = holdArrivals();
  sendLink('pelgra:///contact');
  end();
  expect(await getNativeLinking(true).getInitialURL()).toBe('pelgra:///contact');
  expect(use(true)).toEqual([]);
});

test('what only members may see waits for the login', () => {
  const link = `${config.appUrl}/webster`; // not "/web"
  // It may be their own profile, which others have made.
  expect(use(false, link)).toEqual(['pelgra:///home?profileSlug=webster']);
  expect(use(true)).toEqual([link]);
});

test.each([
  { path: '/terms', isLoggedIn: false },
  { path: '/article/8hlek6ewi3', isLoggedIn: false },
  { path: '/article/8hlek6ewi3', isLoggedIn: true },
  { path: '/login?target=/jobs', isLoggedIn: false },
  { path: '/ana/verify-ownership?token=t', isLoggedIn: false },
  { path: '/ana/verify-ownership?token=t&target=/x%3Fsignup%3Dtrue', isLoggedIn: false },
  { path: '/start?target=/jobs', isLoggedIn: true },
  { path: '/jobs', isLoggedIn: true },
  { path: '/reset-password?source=menu&token=t', isLoggedIn: true }, // they forgot it elsewhere
  { path: '/appleby', isLoggedIn: true }, // not "/app"
])('$path opens at once when logged in is $isLoggedIn', ({ path, isLoggedIn }) => {
  expect(getAllowedUrl(config.appUrl + path, isLoggedIn, 'link')).toBe(config.appUrl + path);
});

test.each(['email-login', 'reset-password'])('a member has no use for "%s"', (path) => {
  expect(getAllowedUrl(`${config.appUrl}/${path}`, true, 'link')).toBe('pelgra:///');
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

describe('in the middle of something', () => {
  const proof = `${config.appUrl}/ana/verify-ownership?token=t&target=/x%3Fsignup%3Dtrue`;

  test('links wait, and the last one opens afterwards', async () => {
    const opened: string[] = [];
    const end = getNativeLinking(true).subscribe((address) => opened.push(address));
    const { rerender } = renderHook(({ isUnderWay }) => useLinksWait(isUnderWay), {
      initialProps: { isUnderWay: true },
    });
    ['pelgra:///jobs/first', 'pelgra:///jobs/second'].forEach(sendLink);
    expect(opened).toEqual([]);
    rerender({ isUnderWay: false });
    await vi.waitFor(() => expect(opened).toEqual(['pelgra:///jobs/second']));
    end();
  });

  test('a signup goes on: its own mails open, a login link has done its part, others come with the end', () => {
    const { unmount } = renderHook(() => useLinksWait());
    expect(use(false, 'pelgra:///jobs/first', proof, 'pelgra:///token-login?token=t')).toEqual([proof]);
    unmount();
    expect(use(true)).toEqual(['pelgra:///jobs/first']);
  });

  test('a page that the app itself puts off opens afterwards as well', () => {
    const { unmount } = renderHook(() => useLinksWait());
    const opened: string[] = [];
    const end = getNativeLinking(false).subscribe((address) => opened.push(address));
    followLink('/jobs');
    expect(opened).toEqual([]);
    end();
    unmount();
    expect(use(true)).toEqual(['pelgra:///jobs']);
  });

  test.each([
    { path: '/finish-profile?step=city', opens: true }, // the very question
    { path: '/start?invite=t', opens: false },
    { path: '/jobs/first', opens: false },
  ])('$path starts the app in the middle of a signup, and opens at once: $opens', async ({ path, opens }) => {
    window.history.replaceState(null, '', path);
    const { unmount } = renderHook(() => useLinksWait());
    expect(await getNativeLinking(false).getInitialURL()).toBe(opens ? `pelgra://${path}` : null);
    unmount();
    expect(use(true)).toEqual(opens ? [] : [`pelgra://${path}`]);
  });
});
