/*
 * Checks the paths that routes get in the web app, from a table of route name, parameters and
 * expected path, then the names that come back with them. The last test covers the variant that
 * always answers with a path. The functions are called directly on plain objects, so no router or
 * screen is involved.
 */
import { getFullWebPathFromRoute, getWebPathFromRoute } from './webPaths';

// An undefined path is an expected answer here: a work without a slug has no address. The rows
// also pin down details that are easy to lose, such as the comma kept in "fashion,beauty", the
// bare "b" written for a null, and "constructor", which must not be found as an inherited property
// of the lookup tables.
test.each<[routeName: string, params: object | undefined, path: string | undefined]>([
  ['feed', undefined, '/feed'],
  ['feed-screen', { type: 'popular', category: 'for-you', refreshedAt: 5 }, '/feed?refreshedAt=5'],
  ['feed-screen', { type: 'latest', category: 'fashion,beauty' }, '/feed/latest/fashion,beauty'],
  ['feed-screen', { type: 'following', category: 'fashion' }, '/feed/following'],
  ['category-feed', { category: 'fashion' }, '/feed/popular/fashion'],
  ['feed', { category: 'all' }, '/feed'],
  [
    'list-work-detail',
    { slug: 'abc', collection: 'list/x', comments: true },
    '/works/abc?collection=list%2Fx',
  ],
  ['work-detail', { slug: 'abc', embed: 1, b: null, a: "it's" }, '/works/abc/embed?a=it%27s&b'],
  ['work-detail', {}, undefined],
  ['work-list', { listId: 'best' }, '/pelgra/lists/best'],
  ['profile', { slug: 'ana', tab: 'about', refreshedAt: 5 }, '/ana'],
  ['profile', { slug: 'a/../b?c' }, '/a%2F..%2Fb%3Fc'],
  ['inbox-other', { tab: 'submissions', slug: 'ana', refreshedAt: 5 }, '/ana/user/submissions'],
  ['inbox', { tab: 'submissions' }, '/inbox?tab=submissions'],
  ['inbox', { slug: 'ana', tab: 'messages', refreshedAt: 5 }, '/ana/messages'],
  ['inbox', { tab: 'messages', conversationId: 5 }, '/messages?conversationId=5'],
  ['settings-detail', { slug: 'ana', section: 'account' }, '/ana/settings/account'],
  ['settings-list', undefined, '/settings'],
  ['email-login', { target: '/jobs', other: 1 }, '/email-login?target=%2Fjobs'],
  ['email-login', {}, '/email-login?'],
  ['admin', { subpath: '/works/abc-1' }, '/admin/embed-backend/works/abc-1'],
  ['admin', { subpath: '/support-requests' }, '/admin/support-requests'],
  ['admin', { subpath: '/genres?approved=true', tab: 'all' }, '/admin/genres?approved=true&tab=all'],
  ['job-post-detail', { slug: 'x', refreshKey: 1 }, '/jobs/x'],
  ['job-post-detail', {}, undefined],
  ['get-published', { genre: 'fashion', sort: null, refreshKey: 1 }, '/get-published/fashion'],
  ['get-published', { genre: 'fashion', sort: 'closeDate' }, '/get-published?genre=fashion&sort=closeDate'],
  ['get-published-detail', { q: 'fine art' }, '/get-published/fine%20art'],
  [
    'submission-checkout',
    { submissionId: 7, copyrightHolder: 'me' },
    '/checkout/submission?submissionId=7&copyrightHolder=me',
  ],
  ['submission-admin', { slug: 'vela', subpath: '/stats', x: null }, '/vela/admin/submissions/stats?x'],
  ['submission-admin', { slug: 'vela', subpath: 'stats' }, '/vela/admin/submissions'],
  ['submission-admin', { slug: 'vela', subpath: '/../../../jobs' }, '/vela/admin/submissions'],
  ['submission-admin', { slug: 'vela', subpath: '/%2e%2e\\..\\jobs' }, '/vela/admin/submissions'],
  ['submission-admin', { slug: '..' }, undefined],
  ['merge-profiles', { sourceSlug: 'a&b' }, '/admin/profiles/merge?sourceSlug=a%26b&destSlug='],
  ['my-profile-screen', {}, '/my-profile?'],
  ['my-org', undefined, '/my-org'],
  ['submit', { slug: 'ana' }, undefined],
  ['conversation', { slug: 'ana' }, undefined],
  ['constructor', {}, undefined],
])('%s %o has the path %s', (routeName, params, path) => {
  // For a route without an address the result is an empty object, so reading its path gives
  // undefined and matches the table.
  expect(getWebPathFromRoute({ routeName, params }).path).toBe(path);
});

test('every work detail is known by one name', () => {
  // The slug is needed even though only the name is checked: without it there is no path, and then
  // no name comes back either.
  expect(getWebPathFromRoute({ routeName: 'feed-work-detail', params: { slug: 'a' } }).routeName).toBe(
    'work-detail',
  );
  expect(getWebPathFromRoute({ routeName: 'inbox-other' }).routeName).toBe('inbox');
  // This route borrows the path of "feed", yet its name stays, because "feed" is not among the
  // public names.
  expect(getWebPathFromRoute({ routeName: 'feed-screen' }).routeName).toBe('feed-screen');
});

test('a route without a path of its own goes by its name', () => {
  const params = { slug: 'ana', otherSlug: null, conversationId: 5 };
  // The null is left out and the rest keep the order in which they were given. Sorted by name,
  // conversationId would come before slug.
  expect(getFullWebPathFromRoute({ routeName: 'conversation', params })).toBe(
    '/conversation?slug=ana&conversationId=5',
  );
  // Without parameters no "?" is left at the end.
  expect(getFullWebPathFromRoute({ routeName: 'mission' })).toBe('/mission');
});
