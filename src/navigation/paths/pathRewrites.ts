/*
 * Turns paths of the web app into paths that the linking configs can read. rewritePath takes the
 * first fitting rule in REWRITES, parses the path into an Address and lets the rule build a new
 * path; getLastChancePath decides by the number and words of the segments instead. Both return a
 * path or null, and customGetStateFromPath tries the rewritten path, the path itself and the last
 * chance in that order. Segments arrive decoded; toPath encodes the query again but not the
 * pathname.
 */
import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { isAsked } from '@/navigation/readParams';

import { decodePath } from './decodePath';
import { getFeedWorkCollectionId, parseFeedTypeAndCategorySlugs } from './feedTypes';
import { parseGetPublishedFilters, shouldShowGetPublishedDetail } from './getPublishedFilters';
import { readWebPath } from './readWebPath';

type Query = { readonly [name: string]: string | undefined };

interface Address {
  /** As it was written, without its leading "/". */
  readonly bare: string;
  /** With its percent escapes. */
  readonly pathname: string;
  /** The parts of the path, readable. */
  readonly segments: readonly string[];
  /** Of a name that comes twice, the last value. */
  readonly query: Query;
}

interface Rewrite {
  /**
   * Compared with the path without its leading "/" but with its query, so 'feed?q=' can ask for q
   * as the first name.
   */
  readonly starts?: readonly string[];
  readonly contains?: string;
  /** Null leaves the path as it is. */
  readonly rewrite: (address: Address) => string | null;
}

/** The web app's paths that the screens don't know by themselves. The first that fits decides. */
const REWRITES: readonly Rewrite[] = [
  {
    starts: ['web-only/'],
    rewrite: ({ pathname, query }) => toPath(pathname.slice('/web-only'.length), query),
  },
  {
    starts: ['admin/'],
    rewrite: ({ pathname, query }) =>
      toPath('/admin', { ...query, subpath: pathname.slice('/admin'.length) }),
  },
  {
    starts: ['web/', 'email-opt-out/', 'photography-industry-survey'],
    // '/web' goes only when a "/" follows: '/web/about' gives the subpath '/about', while
    // '/email-opt-out/a' is kept whole.
    rewrite: ({ pathname, query }) =>
      toPath('/web', { ...query, subpath: pathname.replace(/^\/web(?=\/)/, '') }),
  },
  {
    starts: ['article/'],
    rewrite: ({ pathname }) =>
      toPath('/browser-modal', { title: t('help'), url: `${config.appUrl}${pathname}` }),
  },
  {
    starts: ['feed?q='],
    // An empty q is no search: null leaves the path to the feed screen.
    rewrite: ({ query: { q, ...query } }) => (q ? toPath('/works', { ...query, search: q }) : null),
  },
  {
    starts: ['feed-work-detail', 'profile-work-detail', 'list-work-detail', 'works/'],
    rewrite: rewriteWorkPath,
  },
  {
    starts: ['feed/'],
    // The query is spread last, so a type or category given there wins over the path's.
    rewrite: ({ segments: [, type, categories], query }) =>
      toPath('/feed', { ...getFeedParams(type, categories), ...query }),
  },
  {
    starts: ['jobs/'],
    rewrite({ segments, query }) {
      const slug = segments.slice(1).join('/');
      return namesJobPost(slug) ? toPath('/job-post-detail', { ...query, slug }) : '/jobs';
    },
  },
  // Applications belong to a post.
  { starts: ['job-contract-'], rewrite: ({ query }) => (namesJobPost(query.jobPostSlug) ? null : '/jobs') },
  { starts: ['get-published/'], rewrite: rewriteGetPublishedPath },
  { starts: ['inbox/messages'], rewrite: ({ query }) => toPath('/conversation', query) },
  { starts: ['messages'], rewrite: ({ query }) => toPath('/inbox', { tab: 'messages', ...query }) },
  { starts: ['notifications'], rewrite: ({ query }) => toPath('/inbox', { tab: 'notifications', ...query }) },
  {
    starts: ['inbox/submissions'],
    rewrite: ({ query }) => toPath('/inbox', { tab: 'submissions', ...query }),
  },
  {
    starts: ['my/submissions/'],
    rewrite: ({ pathname, query }) => toPath(pathname.replace('/my/', '/my/user/'), query),
  },
  {
    starts: ['search', 'connect'],
    // beginsWith also lets '/search-x' and '/connect/x' through; just the bare words lead to
    // discover.
    rewrite: ({ pathname, query }) =>
      /^\/(search|connect)$/.test(pathname) ? toPath('/discover', query) : null,
  },
  { contains: 'admin/submissions', rewrite: rewritePublisherPath },
  {
    starts: ['signup', 'login', 'start'],
    rewrite: ({ pathname, query }) =>
      pathname === '/start-verification' ? null : toPath('/start-link', query), // that one is a member's
  },
  {
    starts: ['settings'],
    rewrite: ({ pathname, query }) =>
      toPath('/settings-detail', {
        slug: '',
        section: decodePath(pathname.replace(/^\/settings\/?/, '')),
        ...query,
      }),
  },
];

/** The path by which the screens know a path of the web app, or null when it needs none. */
export function rewritePath(path: string): string | null {
  const bare = path.replace(/^\/+/, '');
  // The first fitting rule is final even if it answers null, so order matters:
  // '/admin/submissions' belongs to the 'admin/' rule and not to the publishers' one further down.
  const rule = REWRITES.find(
    ({ starts = [], contains }) =>
      starts.some((start) => beginsWith(bare, start)) || (contains !== undefined && bare.includes(contains)),
  );
  const address = rule && readAddress(path);
  return address ? rule.rewrite(address) : null;
}

/** With the whole word: "startini" is somebody's name. */
function beginsWith(bare: string, start: string): boolean {
  // A start that ends in a sign, such as 'works/' or 'job-contract-', is enough by itself. One
  // that ends in a letter must be followed by the end, "/", "?" or "-", so 'login.anna' doesn't
  // count as 'login'.
  return bare.startsWith(start) && (/\W$/.test(start) || /^(?:$|[/?-])/.test(bare.slice(start.length)));
}

/** What a path may mean that no screen answers to: above all, a member's slug alone. */
export function getLastChancePath(path: string): string | null {
  const address = readAddress(path);
  if (!address) return null;

  const { segments, query } = address;
  const [first = '', second = '', third = ''] = segments;
  const { length } = segments;

  // The slug comes after the query, so '/ana?slug=ben' still opens ana.
  if (length === 1) return toPath('/profile', { ...query, slug: first });
  if (length === 3 && second === 'lists') return toPath('/work-list', { listId: third, profileSlug: first });
  if (length === 3 && second === 'user' && third.startsWith('submissions')) {
    return getInboxPath('submissions', 'submission', query.submissionId, { slug: first, ...query });
  }
  if (length === 2 && first === 'my' && second.startsWith('submissions')) {
    return getInboxPath('submissions', 'submission', query.submissionId, query);
  }
  if (length === 2 && second.startsWith('messages')) {
    return getInboxPath('messages', 'conversation', query.conversationId, { slug: first, ...query });
  }
  if (length === 2 && second.startsWith('notifications')) {
    return toPath('/inbox', { slug: first, tab: 'notifications', ...query });
  }
  if (length >= 2 && second.startsWith('settings')) {
    return toPath('/settings-detail', { slug: first, section: third, ...query });
  }
  if (length === 2 && second.startsWith('verify-ownership')) {
    // A target of '/x?signup=true' means the visitor's page; when a member opens the link, the
    // ending is taken off again before the path is read.
    const ending = isSignupTarget(query.target) ? '-logged-out' : '';
    return toPath(`/profile-verify-ownership${ending}`, { slug: first, ...query });
  }
  return null;
}

/** One thing out of an inbox, or without its id the inbox itself. */
function getInboxPath(tab: string, detail: string, id: string | undefined, query: Query): string {
  return id ? toPath(`/${detail}`, { tab: '', ...query }) : toPath('/inbox', { tab, ...query });
}

/** A work opens within the list that it belongs to, so that the member can go on from there. */
function rewriteWorkPath({ bare, segments, query }: Address): string {
  const slug = bare.startsWith('works/') ? segments.slice(1).join('/') : query.slug;
  // Has to come before the rest: for '/works/abc/edit' the slug above is 'abc/edit'.
  if (segments.length === 3 && segments[2]!.startsWith('edit'))
    return toPath('/edit-work', { workSlug: segments[1] });

  // With || an empty collection also becomes the default feed, which ?? would let through.
  const collection = query.collection || getFeedWorkCollectionId();
  const [kind, second = '', third = ''] = collection.split('/');
  const { comments = '', commentId = '', loves = '' } = query;
  const work = { initialWorkSlug: slug ?? '', comments, commentId, loves };

  if (kind === 'profile' && second) return toPath('/profile', { slug: second, ...work });
  if (kind === 'list' && second) {
    // Two parts name a list alone, three a profile and its list: 'list/team-7' gives the listId
    // team-7 and an empty profileSlug, 'list/ana/loved' gives loved and ana.
    return toPath('/work-list', { listId: third || second, profileSlug: third && second, ...work });
  }
  if (kind === 'submission') return toPath('/standalone-work-detail', { slug: slug ?? '', collection });
  // Only a feed's id names a type and genres.
  return toPath('/feed', { ...(kind === 'feed' ? getFeedParams(second, third) : getFeedParams()), ...work });
}

function rewriteGetPublishedPath({ segments, query }: Address): string {
  const q = segments.slice(1).join('/');
  // The path's q replaces one in the query. A level or kind of publisher, such as 'elite', has the
  // detail page; other words, such as 'fine art', stay on the general screen.
  const isDetail = shouldShowGetPublishedDetail(parseGetPublishedFilters({ ...query, q }));
  return toPath(isDetail ? '/get-published-detail' : '/get-published', { ...query, q });
}

function rewritePublisherPath({ bare, segments, query }: Address): string {
  const [org = ''] = segments;
  // The segment was decoded when it was read, so it is encoded again before it goes into a
  // pathname.
  const dashboard = `/${encodeURIComponent(org)}/admin/submissions`;
  if (!bare.includes('calls-for-work')) return toPath(dashboard, query);

  // Without an id the last segment is 'calls-for-work' itself; the empty ending then opens
  // add-category instead of edit-category.
  const last = segments.at(-1)!;
  return toPath(
    `${dashboard}/calls-for-work/${last === 'calls-for-work' ? '' : encodeURIComponent(last)}`,
    query,
  );
}

function getFeedParams(type?: string, categories?: string): Query {
  const { feedType, categorySlugs } = parseFeedTypeAndCategorySlugs(type, categories);
  return { type: feedType, category: categorySlugs.join(',') };
}

/** Whether the page to go on to belongs to a signup under way. */
function isSignupTarget(target: string | undefined): boolean {
  return isAsked(readWebPath(target)?.searchParams.get('signup'));
}

function readAddress(path: string): Address | null {
  const bare = path.replace(/^\/+/, '');
  try {
    // A single "/" in front keeps the rest a path: with two, the URL parser would take the first
    // segment for a host. The parser also resolves dot segments, so '/../..' becomes '/'.
    const { pathname, searchParams } = new URL(`/${bare}`, config.appUrl);
    // Split before decoding, so '/%2Fetc' stays one segment, '/etc'.
    const segments = pathname.split('/').filter(Boolean).map(decodePath);
    return { bare, pathname, segments, query: Object.fromEntries(searchParams) };
  } catch (error) {
    // Null makes rewritePath leave the path as it is and getLastChancePath give up.
    reportError(error);
    return null;
  }
}

function toPath(pathname: string, query: Query): string {
  // Undefined values are dropped, but empty text stays, as in 'slug='.
  const set = Object.entries(query).filter((entry): entry is [string, string] => entry[1] !== undefined);
  return set.length > 0 ? `${pathname}?${new URLSearchParams(set)}` : pathname;
}

/** A post is found by what follows the last dash. */
function namesJobPost(slug: string | undefined): boolean {
  // The last character before any trailing space must not be a dash: 'some-post' passes, while
  // 'a-model-', a blank and undefined don't.
  return /[^\s-]\s*$/.test(slug ?? '');
}
