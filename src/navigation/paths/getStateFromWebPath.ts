import { findFocusedRoute, getStateFromPath } from '@react-navigation/native';

import { config as settings } from '@/core/settings/config';
import { readNumber } from '@/navigation/readParams';

import { getFeedWorkCollectionId } from './feedTypes';
import type { LinkingConfig } from './linkingConfig';
import { getLastChancePath, rewritePath } from './pathRewrites';

export type PathState = NonNullable<ReturnType<typeof getStateFromPath>>;

interface LinkedRoute {
  name: string;
  params?: Readonly<Record<string, unknown>>;
  path?: string;
}

const COLLECTION_KINDS =
  /^(feed|profile|list|submission|search|editorial|removed-from-portfolio|discover)\/./;

/** What a page is about. A path that leaves it out means no page; its screen could only fail. */
const SUBJECTS: Readonly<Record<string, readonly string[]>> = {
  profile: ['slug'],
  'standalone-work-detail': ['slug'],
  'edit-work': ['workSlug'],
  'job-post-detail': ['slug'],
  'publication-detail': ['orgSlug', 'pubSlug'],
  'edit-publication': ['orgSlug', 'pubSlug'],
  'add-publication': ['orgSlug', 'catSlug'],
  'reset-password-logged-in': ['token'],
  'profile-verify-ownership': ['slug'],
  'profile-verify-ownership-logged-out': ['slug'],
};

/** These know what they are about by its number. */
const NUMBERED_SUBJECTS: Readonly<Record<string, string>> = {
  submission: 'submissionId',
  submit: 'submissionId',
  'submission-received': 'submissionId',
  'submission-checkout': 'submissionId',
  'edit-category': 'categoryId',
  'broadcast-message': 'id',
};

/** Links in mails to somebody who was signing up; by now they may be a member. */
const SIGNUP_PAGE = /^(\/profile-(?:verify-ownership|dupe-list))-logged-out(?=\?|$)/;

/** The mail to an old profile's address may be read where nobody is logged in. */
const PROOF_PAGE = /^\/profile-verify-ownership(?=\?|$)/;

/** The screens that a path of the web app stands for, or nothing when there are none. */
export function customGetStateFromPath(address: string, config: LinkingConfig): PathState | undefined {
  const path = normalizePath(address);
  return read(rewritePath(path), config) ?? read(path, config) ?? read(getLastChancePath(path), config);
}

function read(path: string | null, config: LinkingConfig): PathState | undefined {
  if (path === null) return undefined;
  const state =
    getStateFromPath(path, config) ??
    getStateFromPath(path.replace(SIGNUP_PAGE, '$1'), config) ??
    getStateFromPath(path.replace(PROOF_PAGE, '$&-logged-out'), config);
  if (!state) return undefined;

  // The state is new and belongs to nobody else yet.
  const route = findFocusedRoute(state) as LinkedRoute;
  delete route.path;
  if (route.params) route.params = takeLastValues(route.params);
  // This one leads on to the start screen: with another beneath it, the way back would seem to do nothing.
  const [first] = state.routes as LinkedRoute[];
  if (route.name === 'start-link' && first?.name === 'start') first.name = 'home';
  return isOpenToLinks(route) ? state : undefined;
}

/** One "/" at the beginning, none at the end, and nothing that only concerns a place within the page. */
function normalizePath(path: string): string {
  const [pathname = '', ...query] = path.replace(/#.*$/s, '').split('?');
  const segments = pathname.split('/').filter(Boolean);
  return [`/${segments.join('/')}`, ...query].join('?');
}

/** A name that comes twice means its last value. */
function takeLastValues(params: NonNullable<LinkedRoute['params']>): LinkedRoute['params'] {
  return Object.fromEntries(
    Object.entries(params).map(([name, value]) => [name, Array.isArray(value) ? value.at(-1) : value]),
  );
}

/** Anyone may write a link; it must not show a foreign page as if it were the app's, nor break a screen. */
function isOpenToLinks(route: LinkedRoute): boolean {
  const { url, collection } = route.params ?? {};
  const subject = Object.hasOwn(SUBJECTS, route.name) ? SUBJECTS[route.name]! : [];
  if (subject.some((name) => !route.params?.[name])) return false;
  const numbered = Object.hasOwn(NUMBERED_SUBJECTS, route.name) ? NUMBERED_SUBJECTS[route.name]! : null;
  if (numbered && !readNumber(route.params?.[numbered])) return false;
  if (route.name === 'browser-modal') return isOwnPage(url);
  // Its later steps put the member's pages online as they open: the first one asks.
  if (route.name === 'pro-setup') route.params = { ...route.params, step: null };
  // An answer that comes along is saved at once: only the app's own question may bring one.
  if (route.name === 'hiring-preferences') route.params = { ...route.params, initialFrequency: null };
  if (route.name === 'standalone-work-detail' && !COLLECTION_KINDS.test(String(collection as string))) {
    route.params = { ...route.params, collection: getFeedWorkCollectionId() };
  }
  return true;
}

function isOwnPage(url: unknown): boolean {
  if (typeof url !== 'string' || !URL.canParse(url)) return false;
  return [settings.appUrl, settings.apiUrl].some(
    (own) => URL.canParse(own) && new URL(own).origin === new URL(url).origin,
  );
}
