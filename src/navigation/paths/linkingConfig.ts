import type { PathConfigMap } from '@react-navigation/native';

import type { LoggedInRouteName, LoggedOutRouteName } from '@/navigation/routeNames';

export interface LinkingConfig {
  readonly initialRouteName: string;
  readonly screens: PathConfigMap<Record<string, object | undefined>>;
}

/** Every route has its line: under the name of one that hasn't, a link would look for a member. */
type PathsOf<Name extends string> = Readonly<Record<Name, string | object | undefined>>;

/** Routes whose path is their own name. */
const named = <const Names extends readonly string[]>(...routeNames: Names) =>
  Object.fromEntries(routeNames.map((name) => [name, name])) as Record<Names[number], string>;

/** Routes that only the app itself opens, or that another path leads to. Their names may be members'. */
const withoutPath = <const Names extends readonly string[]>(..._routeNames: Names) =>
  ({}) as Record<Names[number], undefined>;

/** Pages of the web app that a member doesn't have here. Their names are nobody's. */
const NO_SCREENS = {
  'saved-calls-for-work': 'saved',
  ...named('start', 'signup', 'app', 'download-app', 'photography-industry-survey'),
};

const TAB_TREE = {
  path: '',
  screens: {
    'tab-nav': {
      path: '',
      screens: {
        feed: { path: 'feed', initialRouteName: 'feed-screen', screens: { 'feed-screen': '' } },
        'my-profile': {
          path: 'my-profile',
          initialRouteName: 'my-profile-screen',
          screens: { 'my-profile-screen': '' },
        },
        'my-org': { path: 'my-org', initialRouteName: 'my-org-screen', screens: { 'my-org-screen': '' } },
        ...named('get-published', 'discover', 'jobs', 'menu'),
      },
    },
    ...named('feed-work-detail'),
  },
};

/** A member's paths. Those of the web app that look different are rewritten before they are read with these. */
export const LOGGED_IN_LINKING_CONFIG: LinkingConfig = {
  initialRouteName: 'tab-nav-stack',
  screens: {
    'tab-nav-stack': TAB_TREE,
    'settings-list': ':slug/settings',
    submit: ':slug/user/submissions/:submissionId',
    'category-detail': ':orgSlug/submissions/:catSlug',
    'start-submission': ':orgSlug/submissions/:catSlug/start',
    'submission-received': ':slug/user/submissions/:submissionId/received',
    'submission-checkout': 'checkout/submission',
    'reset-password-logged-in': 'reset-password',
    'edit-category': ':orgSlug/admin/submissions/calls-for-work/:categoryId',
    'add-category': ':orgSlug/admin/submissions/calls-for-work',
    'submission-admin': ':slug/admin/submissions',
    ...named(
      'find-people',
      'settings-detail',
      'job-post-detail',
      'job-contract-detail',
      'job-contract-list',
      'member-jobs',
      'post-job',
      'publication-detail',
      'add-publication',
      'edit-publication',
      'debug-menu',
      'profile',
      'profile-work-detail',
      'work-list',
      'list-work-detail',
      'standalone-work-detail',
      'conversation',
      'inbox',
      'inbox-other',
      'submission',
      'add-work',
      'edit-work',
      'get-published-detail',
      'invite',
      'invite-team',
      'connection-finder',
      'connection-requests',
      'start-verification',
      'browser-modal',
      'admin',
      'works',
      'pro-setup',
      'omnisearch',
      'request-delete',
      'account-deleted-confirmation',
      'start-link',
      'terms',
      'privacy',
      'contact',
      'web',
      'profile-dupe-list',
      'profile-verify-ownership',
      'broadcast-message',
      'website-preview',
      'website-analytics',
      'website',
      'notable-checklist',
      'add-business-profile',
      'business-info-setup',
      'hiring-preferences',
      'model-checkup',
      'links-setup',
      'logo-setup',
      'converted-org-setup',
      'start-add-work-logged-in',
    ),
    ...withoutPath(
      'profile-item-work-detail',
      'category-feed',
      'mission',
      'merge-profiles',
      'subscription-commission-program',
      'accept-invite-logged-in',
    ),
    ...NO_SCREENS,
  } satisfies PathsOf<LoggedInRouteName>,
};

const LOGGED_OUT_PATH_NAMES = [
  'home',
  'start',
  'signup',
  'start-link',
  'notifications-prompt',
  'email-login',
  'email-signup',
  'reset-password',
  'token-login',
  'finish-profile',
  'terms',
  'privacy',
  'contact',
  'web',
  'browser-modal',
  'profile-dupe-list-logged-out',
  'profile-verify-ownership-logged-out',
  'app',
  'download-app',
  'account-deleted-confirmation',
  'photography-industry-survey',
  'add-business-profile-logged-out',
  'start-add-work',
] as const;

export const LOGGED_OUT_LINKING_CONFIG: LinkingConfig = {
  initialRouteName: 'start',
  screens: {
    ...named(...LOGGED_OUT_PATH_NAMES),
    ...withoutPath('accept-invite', 'follow-love', 'welcome', 'pro-setup-logged-out'),
  } satisfies PathsOf<LoggedOutRouteName>,
};

export const LOGGED_OUT_PATHS: readonly string[] = [
  ...LOGGED_OUT_PATH_NAMES.map((name) => `/${name}`),
  '/email-opt-out',
  '/article',
];

/** Paths that visitors and members share. */
const SHARED_PATHS = [
  '/contact',
  '/privacy',
  '/terms',
  '/web',
  '/browser-modal',
  '/article',
  '/email-opt-out',
  '/photography-industry-survey',
  '/start',
  '/signup',
  '/start-link',
];

const LOGGED_OUT_ONLY_PATHS = LOGGED_OUT_PATHS.filter((path) => !SHARED_PATHS.includes(path));

/** Whether a visitor may open a path without logging in first. */
export function isLoggedOutPath(path: string): boolean {
  return (
    [...LOGGED_OUT_PATHS, '/login'].some((start) => path.startsWith(start)) ||
    path.includes('/verify-ownership')
  );
}

/** Whether a path means nothing to a member who is logged in. */
export function isLoggedOutOnlyPath(path: string): boolean {
  return LOGGED_OUT_ONLY_PATHS.some((start) => path.startsWith(start));
}
