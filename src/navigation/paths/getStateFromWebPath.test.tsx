/*
 * Checks which screen a web path ends up on, by running it through customGetStateFromPath with the
 * linking config of members or of visitors. The tables look at the focused route through getRoute;
 * two tests look at the routes of the whole state to see what lies beneath. A path that is refused
 * or unknown either falls back to a member's profile or gives undefined, and both outcomes are
 * covered.
 */
import { findFocusedRoute } from '@react-navigation/native';

import { config as settings } from '@/core/settings/config';

import { customGetStateFromPath } from './getStateFromWebPath';
import { LOGGED_IN_LINKING_CONFIG, LOGGED_OUT_LINKING_CONFIG } from './linkingConfig';

/**
 * Gives the name and params of the innermost focused route, with {} for missing params, or
 * undefined when the path opens nothing.
 */
const getRoute = (path: string, config = LOGGED_IN_LINKING_CONFIG) => {
  const state = customGetStateFromPath(path, config);
  const route = state && findFocusedRoute(state);
  return route && [route.name, route.params ?? {}];
};

/**
 * What rewriteWorkPath gives for a work without a usable collection: the popular feed with no
 * genre, and empty text for each of comments, commentId and loves that the link leaves out.
 */
const feedWork = (slug: string) => ({
  type: 'popular',
  category: '',
  initialWorkSlug: slug,
  comments: '',
  commentId: '',
  loves: '',
});

// Small differences between rows matter. '/feed?q=dress&sort=new' becomes a search because q comes
// first; with sort in front the path stays a feed. 'list/team-7' has two parts, so team-7 is the
// list and profileSlug is empty, while 'list/ana/loved' names the profile too. '/jobs/a-model-'
// has nothing after its last dash and opens the jobs tab. In '/works/%2e%2e' the URL parser
// resolves the dots and no slug is left, but '..%2Fapi' is one segment and is kept as the slug
// '../api'.
test.each<[path: string, name: string, params?: object]>([
  ['/', 'tab-nav'],
  ['/feed', 'feed-screen'],
  ['/feed?q=dress&sort=new', 'works', { sort: 'new', search: 'dress' }],
  ['/feed?sort=new&q=dress', 'feed-screen', { sort: 'new', q: 'dress' }],
  ['/feed/latest/fashion,beauty', 'feed-screen', { type: 'latest', category: 'fashion,beauty' }],
  ['/feed/fashion', 'feed-screen', { type: 'popular', category: 'fashion' }],

  ['/works/abc', 'feed-screen', feedWork('abc')],
  ['/works/abc/edit', 'edit-work', { workSlug: 'abc' }],
  [
    '/works/abc?collection=list/team-7',
    'work-list',
    { listId: 'team-7', profileSlug: '', initialWorkSlug: 'abc' },
  ],
  ['/works/abc?collection=list/ana/loved', 'work-list', { listId: 'loved', profileSlug: 'ana' }],
  ['/works/abc?collection=profile/ana/hot&comments=true', 'profile', { slug: 'ana', comments: 'true' }],
  [
    '/works/abc?collection=submission/7',
    'standalone-work-detail',
    { slug: 'abc', collection: 'submission/7' },
  ],
  ['/works/abc?collection=editorial/vela/spring', 'feed-screen', feedWork('abc')], // "spring" is no genre
  ['/works/a%26b%3Dc?loves=true', 'feed-screen', { ...feedWork('a&b=c'), loves: 'true' }],
  [
    '/standalone-work-detail?slug=abc',
    'standalone-work-detail',
    { slug: 'abc', collection: 'feed/popular/' },
  ],

  ['/jobs/some-post?ref=x', 'job-post-detail', { slug: 'some-post', ref: 'x' }],
  ['/job-contract-list?jobPostSlug=x', 'job-contract-list', { jobPostSlug: 'x' }],
  ['/job-contract-detail?contractId=7', 'jobs'],
  ['/job-contract-list?jobPostSlug=%20', 'jobs'],
  ['/jobs/a-model-', 'jobs'],
  ['/get-published/elite', 'get-published-detail', { q: 'elite' }],
  ['/get-published/fine%20art?sort=reach', 'get-published', { q: 'fine art', sort: 'reach' }],
  ['/inbox/messages?conversationId=5', 'conversation', { conversationId: '5' }],
  ['/messages?conversationId=5', 'inbox', { tab: 'messages', conversationId: '5' }],
  ['/search?gender=female', 'discover', { gender: 'female' }],
  ['/searchlight', 'profile', { slug: 'searchlight' }],
  ['/signup?target=/jobs', 'start-link', { target: '/jobs' }],
  ['/start-verification', 'start-verification', undefined],
  ['/start-today/now', 'start-link'],
  ['/startini', 'profile', { slug: 'startini' }],
  ['/login.anna', 'profile', { slug: 'login.anna' }],
  ['/messagesoul?tab=about', 'profile', { slug: 'messagesoul', tab: 'about' }],

  ['/ana?tab=latest&slug=ben', 'profile', { slug: 'ana', tab: 'latest' }],
  ['/ana/lists/loved', 'work-list', { listId: 'loved', profileSlug: 'ana' }],
  ['/ana/messages', 'inbox', { slug: 'ana', tab: 'messages' }],
  ['/ana/messages?conversationId=5', 'conversation', { slug: 'ana', conversationId: '5' }],
  ['/ana/user/submissions', 'inbox', { slug: 'ana', tab: 'submissions' }],
  ['/my/submissions?submissionId=77', 'submission', { tab: '', submissionId: '77' }],
  ['/my/submissions/77', 'submit', { slug: 'my', submissionId: '77' }],
  ['/ana/settings', 'settings-list', { slug: 'ana' }],
  ['/ana/settings/notifications', 'settings-detail', { slug: 'ana', section: 'notifications' }],
  ['/settings/account', 'settings-detail', { slug: '', section: 'account' }],
  ['/ana/verify-ownership?token=t', 'profile-verify-ownership', { slug: 'ana', token: 't' }],
  ['/ana/verify-ownership?target=/x%3Fsignup%3Dtrue', 'profile-verify-ownership', { slug: 'ana' }],
  ['/profile-dupe-list-logged-out?step=merge', 'profile-dupe-list', { step: 'merge' }],

  ['/reset-password?token=t', 'reset-password-logged-in', { token: 't' }],
  ['/vela/submissions/spring', 'category-detail', { orgSlug: 'vela', catSlug: 'spring' }],
  ['/vela/admin/submissions?x=1', 'submission-admin', { slug: 'vela', x: '1' }],
  [
    '/vela/admin/submissions/calls-for-work/12?tab=x',
    'edit-category',
    { orgSlug: 'vela', categoryId: '12', tab: 'x' },
  ],
  ['/vela/admin/submissions/calls-for-work', 'add-category', { orgSlug: 'vela' }],
  ['/admin/works/abc-1?x=1', 'admin', { subpath: '/works/abc-1', x: '1' }],
  ['/web/about?lang=fr', 'web', { subpath: '/about', lang: 'fr' }],
  ['/email-opt-out/a', 'web', { subpath: '/email-opt-out/a' }],
  ['/web-only/terms', 'terms'],
  ['/article/8hlek6ewi3#top', 'browser-modal', { url: `${settings.appUrl}/article/8hlek6ewi3` }],

  ['/discover?tab=grow&tab=manage', 'discover', { tab: 'manage' }],
  ['/discover#top', 'discover'],
  ['//jobs//', 'jobs'],
  ['/%E0%A4%A', 'profile', { slug: '%E0%A4%A' }], // half a letter
  ['/%F0%9F%98%80', 'profile', { slug: '😀' }],
  ['/%2Fetc', 'profile', { slug: '/etc' }],
  ['/__proto__', 'profile', { slug: '__proto__' }],
  ['/works/%2e%2e', 'feed-screen', feedWork('')],
  ['/works/..%2Fapi', 'feed-screen', feedWork('../api')],
  ['/jobs/50%', 'job-post-detail', { slug: '50%' }],
  // without their subject these would be pages about nothing
  ['/job-post-detail', 'profile', { slug: 'job-post-detail' }],
  ['/profile?slug=', 'profile', { slug: 'profile' }],
  ['/standalone-work-detail?collection=list/x', 'profile', { slug: 'standalone-work-detail' }],
])('%s opens %s', (path, name, params = {}) => {
  // objectContaining lets extra params pass, so a row without params checks the name alone.
  expect(getRoute(path)).toEqual([name, expect.objectContaining(params)]);
});

test('a visitor has paths of their own', () => {
  expect(getRoute('/terms', LOGGED_OUT_LINKING_CONFIG)).toEqual(['terms', {}]);
  expect(getRoute('/notifications-prompt?method=email', LOGGED_OUT_LINKING_CONFIG)).toEqual([
    'notifications-prompt',
    { method: 'email' },
  ]);
  // With signup in the target, getLastChancePath picks the logged-out page itself; without it the
  // visitor's config doesn't know the member's page, and a further attempt adds '-logged-out'.
  for (const target of ['/x%3Fsignup%3Dtrue', '/x']) {
    const path = `/ana/verify-ownership?target=${target}`;
    expect(getRoute(path, LOGGED_OUT_LINKING_CONFIG)?.[0]).toBe('profile-verify-ownership-logged-out');
  }
  for (const path of ['/', '/jobs/some-post', '/ana']) {
    expect(getRoute(path, LOGGED_OUT_LINKING_CONFIG)).toBeUndefined();
  }
});

test('a visitor goes back from a login link to the page of visitors', () => {
  // '/login' is rewritten to '/start-link'. The config puts 'start' beneath it, and that route is
  // renamed to 'home' because 'start' would lead straight on again.
  const state = customGetStateFromPath('/login?invite=x', LOGGED_OUT_LINKING_CONFIG);
  expect(state?.routes.map(({ name }) => name)).toEqual(['home', 'start-link']);
});

test('the tabs lie beneath what a link opens', () => {
  const state = customGetStateFromPath('/jobs/some-post', LOGGED_IN_LINKING_CONFIG);
  expect(state?.routes.map(({ name }) => name)).toEqual(['tab-nav-stack', 'job-post-detail']);
});

test.each([
  'https://elsewhere.example/login',
  'javascript:alert(1)',
  `${settings.appUrl}.elsewhere.example/`,
])('a link does not show %s inside the app', (url) => {
  // After the refusal getLastChancePath takes 'browser-modal' for a member's slug, hence the
  // profile. The third address begins with the app's own as text, so it takes a comparison of
  // origins to tell them apart.
  expect(getRoute(`/browser-modal?url=${encodeURIComponent(url)}`)?.[0]).toBe('profile'); // there is none
  // The same path with a page of the app does open, so it is the address that decides.
  expect(getRoute(`/browser-modal?url=${encodeURIComponent(`${settings.appUrl}/help`)}`)?.[0]).toBe(
    'browser-modal',
  );
});

test('a link neither puts a member’s pages online nor answers for them', () => {
  // toEqual is exact here: step and initialFrequency must arrive as null, whatever the link says,
  // while slug is kept.
  expect(getRoute('/pro-setup?step=website&slug=vela')).toEqual(['pro-setup', { slug: 'vela', step: null }]);
  expect(getRoute('/hiring-preferences?slug=vela&initialFrequency=never')).toEqual([
    'hiring-preferences',
    { slug: 'vela', initialFrequency: null },
  ]);
});

// These fail for different reasons: dot segments resolve to an empty path, 'spring' and 0 are no
// usable ids for screens that need a number, and the others have a shape that neither the config
// nor getLastChancePath knows.
test.each([
  '/a/b/c',
  '/%2e%2e',
  '/../..',
  '/checkout'.repeat(3),
  '/vela/admin/submissions/calls-for-work/spring',
  '/ana/user/submissions/0/received',
])('%s leads nowhere', (path) => {
  expect(getRoute(path)).toBeUndefined();
});
