import { decideOnAddress, getSiteStartUrl, shouldShowHeader } from './siteAddresses';

const site = { baseUrl: 'https://site.test', initialPath: '/admin/profiles?q=a%20b' };

test('the site logs the member in and goes on to the whole path', () => {
  expect(getSiteStartUrl(site)).toBe(
    'https://site.test/start?target=%2Fadmin%2Fprofiles%3Fq%3Da%2520b&intent=login',
  );
});

test.each([
  { url: '/admin/profiles?q=a%20b', gives: { type: 'load' } },
  { url: '/admin/profiles?q=a+b#top', gives: { type: 'load' } }, // a browser's own way to write it
  { url: '/admin/profiles', gives: { type: 'openInApp', path: '/admin/profiles' } },
  { url: '/start?target=x', gives: { type: 'load' } },
  { url: '/login', gives: { type: 'load' } },
  { url: '/startini', gives: { type: 'openInApp', path: '/startini' } },
  { url: '/vela/admin/submissions/stats?x=1', gives: { type: 'load' } },
  {
    url: '/vela/admin/submissions/calls-for-work/12',
    gives: { type: 'openInApp', path: '/vela/admin/submissions/calls-for-work/12' },
  },
  { url: '/works/abc?x=1#top', gives: { type: 'openInApp', path: '/works/abc?x=1' } },
  { url: '', gives: { type: 'openInApp', path: '/' } },
  { url: '/vela/tear-sheets/12', gives: { type: 'download' } },
  { url: '/vela/tear-sheets', gives: { type: 'openInApp', path: '/vela/tear-sheets' } },
  { url: '/works?next=/download', gives: { type: 'openInApp', path: '/works?next=/download' } },
  { url: '.evil.test/admin/submissions', gives: { type: 'openOutside' } }, // another host
])('$url on the site gives $gives', ({ url, gives }) => {
  expect(decideOnAddress(site.baseUrl + url, site)).toEqual(gives);
});

test('other hosts open outside the app', () => {
  expect(decideOnAddress('https://other.test/admin/submissions', site)).toEqual({ type: 'openOutside' });
});

test.each([
  ['https://site.test/admin/portfolio-review-old/12', true],
  ['https://site.test/admin/portfolio-review-old/', false],
  ['https://site.test/admin/portfolio-review', false],
])('%s needs room for its header: %s', (address, needsRoom) => {
  expect(shouldShowHeader(address)).toBe(needsRoom);
});
