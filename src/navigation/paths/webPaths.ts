/*
 * Turns a route name and its parameters into a path of the web app. The name is first tried as one
 * of the member's own pages, then mapped to the page whose address it shares, and that page's
 * function joins encoded segments with a query of the parameters it has not used up. A null from
 * such a function becomes an empty result, which the fuller variant replaces with a path made from
 * the route name. No state is kept between calls.
 */
import { ALL_PSUEDO_CATEGORY_SLUG, FOR_YOU_PSEUDO_CATEGORY_SLUG } from '@/core/vocabulary/genres';

import { DEFAULT_FEED_TYPE } from './feedTypes';
import { readWebPath } from './readWebPath';

type Params = Readonly<Record<string, unknown>>;

interface Route {
  readonly routeName: string;
  readonly params?: object | null;
}

/** What a feed or a work has open beside itself; it is no part of the address. */
const WORK_VIEW_PARAMS = [
  'routeKey',
  'selectedWorkSlug',
  'selectedCollectionId',
  'credits',
  'comments',
  'commentId',
  'loves',
  'share',
  'more',
];

/**
 * This list feeds both PAGE_NAMES and parseWorkDetailRouteName, so a name added here gets the work
 * path and is recognised as a work detail at once.
 */
const WORK_DETAIL_ROUTE_NAMES = [
  'work-detail',
  'feed-work-detail',
  'profile-work-detail',
  'profile-item-work-detail',
  'standalone-work-detail',
  'list-work-detail',
];

/** The path of each kind of page, or null when a route lacks what its path needs. */
const PATHS: Readonly<Record<string, (params: Params) => string | null>> = {
  root: () => '/',
  // Type and category stay out of the query even where the path drops them: "following" with the
  // genre "fashion" gives just /feed/following.
  feed: (p) => getFeedPath(p) + query(removeWorkFeedModalParams(p), 'type', 'category'),
  'work-detail': (p) =>
    isText(p.slug)
      ? path('works', p.slug, ...(p.embed ? ['embed'] : [])) +
        query(removeWorkFeedModalParams(p), 'slug', 'embed')
      : null,
  'add-work': (p) => (isText(p.slug) ? path(p.slug, 'add-work') + query(p, 'slug') : null),
  'edit-work': (p) => (isText(p.workSlug) ? path('works', p.workSlug, 'edit') + query(p, 'workSlug') : null),
  'work-list': (p) =>
    isText(p.listId)
      ? path(p.profileSlug || 'pelgra', 'lists', p.listId) +
        query(removeWorkFeedModalParams(p), 'listId', 'profileSlug')
      : null,
  // The tab and the other names listed here are dropped, not moved elsewhere: slug "ana" with tab
  // "about" gives /ana.
  profile: (p) =>
    isText(p.slug)
      ? path(p.slug) +
        query(removeWorkFeedModalParams(p), 'slug', 'modal', 'tab', 'refreshedAt', 'groupId', 'category')
      : null,
  inbox: getInboxPath,
  // Both segments are optional, so this page has a path for any parameters: /settings,
  // /ana/settings or /ana/settings/account.
  settings: (p) =>
    path(...(p.slug ? [p.slug] : []), 'settings', ...(p.section ? [p.section] : [])) +
    query(p, 'slug', 'section'),
  'email-login': ({ email, source, target, inviteRecipientProfileId }) =>
    `/email-login?${toQuery({ email, source, target, inviteRecipientProfileId })}`,
  // The subpath may bring a query of its own, so the rest is joined through addQuery:
  // "/genres?approved=true" with tab "all" ends in ?approved=true&tab=all.
  admin: (p) => (p.subpath ? addQuery(`/admin${getAdminSubpath(p.subpath)}`, query(p, 'subpath')) : null),
  discover: (p) => `/discover${query(p, 'refreshKey')}`,
  'find-people': (p) => `/find-people${query(p, 'refreshKey')}`,
  jobs: (p) => `/jobs${query(p, 'refreshKey', 'postedJobPostSlug')}`,
  'job-post-detail': (p) => (p.slug ? path('jobs', p.slug) + query(p, 'refreshKey', 'slug') : null),
  'job-contract-list': (p) => `/job-contract-list${query(p, 'refreshKey')}`,
  'job-contract-detail': (p) => `/job-contract-detail${query(p, 'refreshKey')}`,
  // Both values are needed, and any further parameters are left out of the address.
  submit: (p) => (p.slug && p.submissionId ? path(p.slug, 'user', 'submissions', p.submissionId) : null),
  'submission-received': (p) =>
    p.slug && p.submissionId ? path(p.slug, 'user', 'submissions', p.submissionId, 'received') : null,
  'submission-checkout': (p) =>
    p.submissionId
      ? addQuery(`/checkout/submission?submissionId=${encode(p.submissionId)}`, query(p, 'submissionId'))
      : null,
  'get-published': getGetPublishedPath,
  'saved-calls-for-work': () => '/saved',
  'category-detail': (p) =>
    p.orgSlug && p.catSlug
      ? path(p.orgSlug, 'submissions', p.catSlug) + query(p, 'orgSlug', 'catSlug', 'groupId')
      : null,
  'start-submission': (p) =>
    p.orgSlug && p.catSlug
      ? path(p.orgSlug, 'submissions', p.catSlug, 'start') + query(p, 'orgSlug', 'catSlug')
      : null,
  'submission-admin': (p) => {
    // A slug of ".." gives no page at all: the address resolves to /admin/submissions, which no
    // longer matches the page it was built as.
    const page = p.slug ? getPageBelow(path(p.slug, 'admin', 'submissions'), p.subpath) : null;
    return page && addQuery(page, query(p, 'subpath', 'slug'));
  },
  'add-category': (p) => (p.orgSlug ? path(p.orgSlug, 'admin', 'submissions', 'calls-for-work') : null),
  'edit-category': (p) =>
    p.orgSlug && p.categoryId
      ? path(p.orgSlug, 'admin', 'submissions', 'calls-for-work', p.categoryId) +
        query(p, 'orgSlug', 'categoryId')
      : null,
  'subscription-commission-program': (p) => `/terms/subscription-commission-terms-program${query(p)}`,
  'merge-profiles': ({ sourceSlug, destSlug }) =>
    `/admin/profiles/${sourceSlug && destSlug ? 'view-merge' : 'merge'}` +
    `?sourceSlug=${encode(sourceSlug ?? '')}&destSlug=${encode(destSlug ?? '')}`,
  'reset-password-logged-in': (p) => `/reset-password${query(p)}`,
  'profile-dupe-list': (p) => `/profile-dupe-list${query(p)}`,
  'broadcast-message': (p) => (p.id ? `/broadcast-message?${toQuery(p)}` : null),
};

/** Routes that show the page of another one. */
const PAGE_NAMES: Readonly<Record<string, string>> = {
  'feed-screen': 'feed',
  'category-feed': 'feed',
  'inbox-other': 'inbox',
  'settings-list': 'settings',
  'settings-detail': 'settings',
  'get-published-detail': 'get-published',
  'profile-dupe-list-logged-out': 'profile-dupe-list',
  ...Object.fromEntries(WORK_DETAIL_ROUTE_NAMES.map((name) => [name, 'work-detail'])),
};

/** The names under which pages are known outside the app; every other route keeps its own. */
const PUBLIC_NAMES = ['work-detail', 'inbox'];

/** The address of a route in the web app, from "/" on; both fields are absent for a route that has none. */
export function getWebPathFromRoute({ routeName, params }: Route): { routeName?: string; path?: string } {
  // These names have no entry in PATHS, so they must be answered before the lookup below.
  const ownPath = getOwnPagePath(routeName, params);
  if (ownPath !== null) return { routeName, path: ownPath };

  // Object.hasOwn keeps inherited properties out: a plain lookup of "constructor" would find a
  // function of Object.prototype.
  const pageName = Object.hasOwn(PAGE_NAMES, routeName) ? PAGE_NAMES[routeName]! : routeName;
  // Missing parameters become an empty object, since the page functions read or destructure them
  // without a check.
  const webPath = Object.hasOwn(PATHS, pageName) ? PATHS[pageName]!((params ?? {}) as Params) : null;
  if (webPath === null) return {};
  return { routeName: PUBLIC_NAMES.includes(pageName) ? pageName : routeName, path: webPath };
}

/** The same, with a path made of the route's name where there is no other. */
export function getFullWebPathFromRoute({ routeName, params }: Route): string {
  const { path: webPath } = getWebPathFromRoute({ routeName, params });
  if (webPath !== undefined) return webPath;

  // Null is dropped here together with undefined, whereas toQuery writes a null as a bare name.
  const set = Object.entries(params ?? {}).filter(([, value]) => value != null);
  const form = new URLSearchParams(set.map(([name, value]) => [name, toText(value)])).toString();
  return form ? `/${routeName}?${form}` : `/${routeName}`;
}

export function parseWorkDetailRouteName(routeName: string): string | null {
  return WORK_DETAIL_ROUTE_NAMES.includes(routeName) ? routeName : null;
}

/**
 * Returns a copy and leaves the given parameters as they were.
 */
export function removeWorkFeedModalParams(params: Params): Params {
  return Object.fromEntries(Object.entries(params).filter(([name]) => !WORK_VIEW_PARAMS.includes(name)));
}

/** The member's own profile and organisation have one address each, whoever the member is. */
function getOwnPagePath(routeName: string, params: Route['params']): string | null {
  // The captured group leaves out "-screen", so the tab and the screen inside it share one path.
  const page = /^(my-profile|my-org)(-screen)?$/.exec(routeName)?.[1];
  if (!page) return null;
  // An empty object still counts as parameters and leaves a bare "?", as in /my-profile?, while
  // absent ones give /my-profile.
  return params ? `/${page}?${toQuery(params as Params)}` : `/${page}`;
}

function getFeedPath({ type, category }: Params): string {
  const genre = category === ALL_PSUEDO_CATEGORY_SLUG ? null : category;
  const isPopular = !type || type === DEFAULT_FEED_TYPE;
  // The plain address stands for the feed without type and genre, and for the default type with
  // the "for you" genre. Any other type keeps that genre in its path.
  if ((!type && !genre) || (isPopular && genre === FOR_YOU_PSEUDO_CATEGORY_SLUG)) return '/feed';

  // The followed feed takes no genre. A genre without a type gets the default one written out, as
  // in /feed/popular/fashion, so that it isn't read as a type.
  const hasGenre = isText(genre) && type !== 'following';
  return path('feed', type || DEFAULT_FEED_TYPE, ...(hasGenre ? [genre] : []));
}

function getInboxPath({ refreshedAt: _refreshedAt, ...params }: Params): string {
  const { tab, slug } = params;
  // Submissions have a path of their own only below a slug. Without one they stay a tab of the
  // inbox: /inbox?tab=submissions.
  const hasOwnPath = tab === 'messages' || tab === 'notifications' || (tab === 'submissions' && slug);
  if (!hasOwnPath) return `/inbox${query(params)}`;

  const rest = tab === 'submissions' ? ['user', 'submissions'] : [tab];
  return path(...(slug ? [slug] : []), ...rest) + query(params, 'tab', 'slug');
}

function getGetPublishedPath({ q, refreshKey: _refreshKey, ...params }: Params): string {
  // Unset filters must go before the count below: genre "fashion" with a null sort is still a
  // single filter and gives /get-published/fashion.
  const filters = Object.fromEntries(Object.entries(params).filter(([, value]) => value != null));
  const [only, ...others] = Object.keys(filters);
  // A single genre or medium takes the same place in the path as a search text, so it moves there
  // only when there is no search and no second filter.
  const isOneWord = !q && others.length === 0 && (only === 'genre' || only === 'medium');
  if (isOneWord) return path('get-published', filters[only]);
  return path('get-published', ...(q ? [q] : [])) + query(filters);
}

/** The page that a link names below this one, or this one itself: anybody can write links, and none leads elsewhere. */
function getPageBelow(page: string, subpath: unknown): string | null {
  const rest = toText(subpath ?? '');
  const isInside = (address: string) => {
    // Comparing the parsed pathname matters because URL resolves "..", "%2e%2e" and backslashes
    // first; the raw text would still start with the page. The slash in the prefix keeps out
    // siblings whose name merely begins the same way.
    const pathname = readWebPath(address)?.pathname;
    return pathname === page || pathname?.startsWith(`${page}/`);
  };
  // A subpath must begin with "/" or "?", or "stats" would run into the last segment; it is then
  // ignored. The page itself is tried second, and null is left when neither candidate stays
  // inside.
  return [/^[/?]/.test(rest) ? page + rest : page, page].find(isInside) ?? null;
}

/** The staff's pages of one record stand in a frame of the web app. */
function getAdminSubpath(subpath: unknown): string {
  // "/works/abc-1" and "/profile/12" are framed, while "/works" alone or "/support-requests" are
  // not, as something must follow the record's kind.
  const isFramed = /^\/(profile\/\d|works\/[a-z\d-]|category\/\d)/i.test(toText(subpath));
  return `${isFramed ? '/embed-backend' : ''}${toText(subpath)}`;
}

/**
 * Numbers fail this check too, so a page that asks for text has no path when its slug is a number.
 */
function isText(value: unknown): value is string {
  return typeof value === 'string' && value !== '';
}

/**
 * Each value stays one segment, because its slashes and question marks are encoded: "a/../b?c"
 * becomes /a%2F..%2Fb%3Fc. Commas are put back so that lists of genres stay readable.
 */
function path(...segments: readonly unknown[]): string {
  return segments.map((segment) => `/${encode(segment).replaceAll('%2C', ',')}`).join('');
}

/** "?" and the parameters that do not stand in the path already; nothing when none are left. */
function query(params: Params, ...used: readonly string[]): string {
  const text = toQuery(Object.fromEntries(Object.entries(params).filter(([name]) => !used.includes(name))));
  return text && `?${text}`;
}

/** Goes on with "&" where the path has its "?" already. */
export function addQuery(webPath: string, addition: string): string {
  // Only the first "?" of the addition is replaced, and an empty addition changes nothing.
  return webPath + (webPath.includes('?') ? addition.replace('?', '&') : addition);
}

/** Sorted by name, so that the same route always gives the same address. */
function toQuery(params: Params): string {
  // Undefined values vanish and null leaves the bare name: b null and a "x" give a=x&b.
  return Object.keys(params)
    .filter((name) => params[name] !== undefined)
    .slice()
    .sort()
    .map((name) => (params[name] === null ? encode(name) : `${encode(name)}=${encode(params[name])}`))
    .join('&');
}

/**
 * encodeURIComponent leaves these five marks alone, so they are written by hand: an apostrophe has
 * code 39, hex 27, and becomes %27.
 */
function encode(value: unknown): string {
  return encodeURIComponent(toText(value)).replace(
    /[!'()*]/g,
    (mark) => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`,
  );
}

/**
 * An array becomes its items joined by commas. Null would become the word "null", so callers that
 * may meet it deal with it first.
 */
function toText(value: unknown): string {
  return String(value as string);
}
