/** The stacked routes of a member who is logged in. */
export type LoggedInRouteName =
  | 'tab-nav-stack'
  | 'profile'
  | 'profile-work-detail'
  | 'profile-item-work-detail'
  | 'list-work-detail'
  | 'standalone-work-detail'
  | 'work-list'
  | 'conversation'
  | 'submission'
  | 'get-published-detail'
  | 'inbox'
  | 'inbox-other'
  | 'find-people'
  | 'model-checkup'
  | 'hiring-preferences'
  | 'settings-list'
  | 'settings-detail'
  | 'debug-menu'
  | 'add-work'
  | 'edit-work'
  | 'post-job'
  | 'job-post-detail'
  | 'job-contract-detail'
  | 'job-contract-list'
  | 'member-jobs'
  | 'submit'
  | 'submission-received'
  | 'start-submission'
  | 'submission-checkout'
  | 'category-detail'
  | 'publication-detail'
  | 'add-publication'
  | 'edit-publication'
  | 'invite'
  | 'invite-team'
  | 'connection-finder'
  | 'connection-requests'
  | 'start-verification'
  | 'browser-modal'
  | 'terms'
  | 'subscription-commission-program'
  | 'privacy'
  | 'contact'
  | 'admin'
  | 'merge-profiles'
  | 'web'
  | 'works'
  | 'category-feed'
  | 'omnisearch'
  | 'add-category'
  | 'edit-category'
  | 'mission'
  | 'pro-setup'
  | 'submission-admin'
  | 'profile-dupe-list'
  | 'profile-verify-ownership'
  | 'accept-invite-logged-in'
  | 'broadcast-message'
  | 'website-preview'
  | 'website-analytics'
  | 'website'
  | 'notable-checklist'
  | 'start-link'
  | 'reset-password-logged-in'
  | 'request-delete'
  | 'account-deleted-confirmation'
  | 'add-business-profile'
  | 'start-add-work-logged-in'
  | 'business-info-setup'
  | 'links-setup'
  | 'converted-org-setup'
  | 'logo-setup';

/** The routes of a visitor, and of a member whose profile is not finished yet. */
export type LoggedOutRouteName =
  | 'home'
  | 'start'
  | 'start-link'
  | 'notifications-prompt'
  | 'email-login'
  | 'email-signup'
  | 'reset-password'
  | 'token-login'
  | 'finish-profile'
  | 'profile-dupe-list-logged-out'
  | 'profile-verify-ownership-logged-out'
  | 'accept-invite'
  | 'follow-love'
  | 'add-business-profile-logged-out'
  | 'start-add-work'
  | 'pro-setup-logged-out'
  | 'welcome'
  | 'terms'
  | 'privacy'
  | 'contact'
  | 'web'
  | 'browser-modal'
  | 'account-deleted-confirmation';

export type TabRouteName = 'feed' | 'discover' | 'jobs' | 'get-published' | 'menu' | 'my-profile' | 'my-org';

/** The one screen inside each tab that is a stack of its own. */
export type TabScreenRouteName = 'feed-screen' | 'my-profile-screen' | 'my-org-screen';

/** Everything that lives inside "tab-nav-stack". */
export type TabTreeRouteName = 'tab-nav' | 'feed-work-detail' | TabRouteName | TabScreenRouteName;

export type ScreenRouteName = LoggedInRouteName | LoggedOutRouteName | TabTreeRouteName;

/** "root" is no screen of its own: it leads to the path "/". */
export type RouteName = ScreenRouteName | 'root';

/** What a link brings is text, whatever it stands for; null and absent both mean not set. */
export type RouteParamValue = string | number | boolean | readonly string[] | null | undefined;

export type RouteParams = { readonly [name: string]: RouteParamValue };

/** Where a press leads: what the route functions give, and what the router and `Link` take. */
export interface RouteRecord {
  readonly routeName: RouteName;
  readonly params?: RouteParams;
  readonly options?: { readonly scroll?: boolean };
}

/** Lets a record of a declared interface pass as route parameters, as long as it is flat. */
export type FlatParams<Params> = { readonly [Name in keyof Params]: RouteParamValue };
