import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';

import type { LoggedInRouteName, LoggedOutRouteName, TabTreeRouteName } from '@/navigation/routeNames';

import type { ScreenName } from './screens';
import { WORK_DETAIL_SCREEN_OPTIONS } from './workDetailTransitions';

type Params = Readonly<Record<string, unknown>>;

export interface ScreenRoute {
  readonly screen: ScreenName;
  readonly options?: StackNavigationOptions;
  /**
   * The parameters that tell two entries of the route apart. Opening the route again with the same ones goes back to
   * the open entry; without any, there is one entry at most.
   */
  readonly identity?: readonly string[] | ((params: Params) => string);
  /**
   * The parameters that say what the screen is about. An open entry that is asked for another subject starts anew: what
   * the member wrote for the last one must not be saved under the next. Name them all that `identity` leaves out.
   */
  readonly subject?: readonly string[];
  /** For staff, and for everyone in builds that the public doesn't get. Who may open the others stands in `mayOpen.ts`. */
  readonly isForTesters?: boolean;
}

type RouteTable<Name extends string> = Readonly<Record<Name, ScreenRoute>>;

const modal: StackNavigationOptions = {
  presentation: 'modal',
  cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS, // it rises from the bottom
};
const noGestures: StackNavigationOptions = { gestureEnabled: false };
const workDetail = WORK_DETAIL_SCREEN_OPTIONS;

// Open to members, and to those whose profile is not finished yet.
const proSetup: ScreenRoute = { screen: 'ProSetupScreen', identity: ['step'], subject: ['slug'] };
const profileDupeList: ScreenRoute = {
  screen: 'ProfileDupeListScreen',
  identity: ['step'],
  subject: ['slug', 'slugs'],
};
const profileVerifyOwnership: ScreenRoute = {
  screen: 'ProfileVerifyOwnershipScreen',
  subject: ['slug', 'token'],
};
const contact: ScreenRoute = {
  screen: 'ContactScreen',
  identity: ['subject', 'path'],
  subject: ['body', 'appendName'],
};
const browserModal: ScreenRoute = { screen: 'BrowserModalScreen', options: modal, subject: ['url'] };
const acceptInvite: ScreenRoute = {
  screen: 'AcceptInviteScreen',
  identity: ['verificationComplete'],
  subject: ['inviteClaimed'],
};
const addBusinessProfile: ScreenRoute = {
  screen: 'AddBusinessProfileScreen',
  identity: ['step', 'substep'],
  subject: ['slug'],
};

/** A member's screens above the tabs. */
export const loggedInRoutes: RouteTable<Exclude<LoggedInRouteName, 'tab-nav-stack'>> = {
  profile: { screen: 'ProfileScreen', identity: ['slug'] },
  'profile-work-detail': {
    screen: 'WorkDetailScreen',
    options: workDetail,
    identity: ['collection', 'slug'],
  },
  'profile-item-work-detail': {
    screen: 'WorkDetailScreen',
    options: workDetail,
    identity: ['collection', 'slug'],
  },
  'list-work-detail': { screen: 'WorkDetailScreen', options: workDetail, identity: ['collection', 'slug'] },
  'standalone-work-detail': { screen: 'WorkDetailScreen', identity: ['collection', 'slug'] },
  'work-list': { screen: 'WorkListScreen', identity: ['listId'], subject: ['profileSlug'] },
  conversation: {
    screen: 'ConversationScreen',
    identity: ['slug', 'conversationId'],
    subject: ['otherSlug'],
  },
  submission: { screen: 'SubmissionScreen', identity: ['slug', 'submissionId'] },
  'get-published-detail': { screen: 'GetPublishedScreen' },
  inbox: { screen: 'InboxScreen', subject: ['slug'] },
  'inbox-other': { screen: 'InboxScreen', subject: ['slug'] },
  'find-people': { screen: 'FindPeopleScreen' },
  'model-checkup': { screen: 'ModelCheckupScreen', identity: ['slug', 'step'] },
  'hiring-preferences': { screen: 'HiringPreferencesScreen', identity: ['slug', 'step'] },
  'settings-list': { screen: 'SettingsListScreen', subject: ['slug'] },
  'settings-detail': {
    screen: 'SettingsDetailScreen',
    // "Edit Profile" leads to the website, and is come back to. The other sections take turns in one entry.
    identity: ({ section }) => (section === 'website' ? 'website' : ''),
    subject: ['slug'],
  },
  'debug-menu': { screen: 'DebugMenuScreen', isForTesters: true },
  'add-work': { screen: 'AddWorkScreen', subject: ['slug'] },
  'edit-work': { screen: 'EditWorkScreen', subject: ['workSlug', 'slug'] },
  'post-job': { screen: 'PostJobScreen', identity: ['step'], subject: ['jobPostSlug'] },
  'job-post-detail': { screen: 'JobPostDetailScreen', identity: ['slug'] },
  'job-contract-detail': {
    screen: 'JobContractDetailScreen',
    identity: ['contractId'],
    subject: ['jobPostSlug'],
  },
  'job-contract-list': { screen: 'JobContractListScreen', subject: ['jobPostSlug'] },
  'member-jobs': { screen: 'MemberJobsScreen', identity: ['memberSlug', 'tab'] },
  submit: { screen: 'SubmitScreen', options: noGestures, subject: ['slug', 'submissionId'] },
  'submission-received': {
    screen: 'SubmissionReceivedScreen',
    options: noGestures,
    subject: ['slug', 'submissionId'],
  },
  'start-submission': { screen: 'StartSubmissionScreen', subject: ['orgSlug', 'catSlug'] },
  'submission-checkout': { screen: 'SubmissionCheckoutScreen', subject: ['submissionId'] },
  'category-detail': { screen: 'CallForWorkScreen', identity: ['orgSlug', 'catSlug'] },
  'publication-detail': { screen: 'PublicationDetailScreen', subject: ['orgSlug', 'pubSlug'] },
  'add-publication': { screen: 'AddPublicationScreen', subject: ['orgSlug', 'catSlug'] },
  'edit-publication': { screen: 'EditPublicationScreen', subject: ['orgSlug', 'pubSlug'] },
  invite: { screen: 'InviteScreen', subject: ['slug'] },
  'invite-team': { screen: 'InviteTeamScreen', subject: ['slug'] },
  'connection-finder': { screen: 'ConnectionFinderScreen', identity: ['step'] },
  'connection-requests': { screen: 'ConnectionRequestsScreen' },
  'start-verification': { screen: 'StartVerificationScreen' },
  'browser-modal': browserModal,
  terms: { screen: 'TermsScreen', options: modal },
  'subscription-commission-program': { screen: 'SubscriptionCommissionTermsScreen', subject: ['slug'] },
  privacy: { screen: 'PrivacyPolicyScreen', options: modal },
  contact,
  admin: { screen: 'AdminScreen', options: noGestures, identity: ['subpath'] },
  'merge-profiles': {
    screen: 'AdminMergeProfileScreen',
    identity: ({ sourceSlug, destSlug }) => (sourceSlug && destSlug ? 'merge' : 'form'),
    subject: ['sourceSlug', 'destSlug'],
  },
  web: { screen: 'WebContentScreen' },
  works: { screen: 'WorkSearchScreen' },
  'category-feed': { screen: 'FeedScreen', identity: ['category'] },
  omnisearch: { screen: 'OmnisearchScreen' },
  'add-category': { screen: 'CallForWorkAddScreen', subject: ['orgSlug'] },
  'edit-category': { screen: 'CallForWorkEditScreen', subject: ['orgSlug', 'categoryId'] },
  mission: { screen: 'MissionScreen' },
  'pro-setup': proSetup,
  'submission-admin': {
    screen: 'PublisherDashboardScreen',
    subject: ['slug', 'subpath', 'categoryId', 'submissionId'],
  },
  'profile-dupe-list': profileDupeList,
  'profile-verify-ownership': profileVerifyOwnership,
  'accept-invite-logged-in': acceptInvite,
  'broadcast-message': { screen: 'BroadcastMessageScreen', subject: ['id'] },
  'website-preview': { screen: 'WebsitePreviewScreen', subject: ['slug'] },
  'website-analytics': { screen: 'WebsiteAnalyticsScreen', subject: ['slug'] },
  website: { screen: 'WebsitePreviewScreen', subject: ['slug'] },
  'notable-checklist': { screen: 'NotableChecklistScreen' },
  'start-link': { screen: 'StartLinkScreen' },
  'reset-password-logged-in': { screen: 'ResetPasswordScreen', subject: ['token'] },
  'request-delete': { screen: 'DeleteRequestScreen', identity: ['step'], subject: ['slug'] },
  'account-deleted-confirmation': { screen: 'AccountDeletedConfirmationScreen' },
  'add-business-profile': addBusinessProfile,
  'start-add-work-logged-in': { screen: 'StartAddWorkScreen', identity: ['step'] },
  'business-info-setup': { screen: 'OrgBusinessInfoSetupScreen', subject: ['slug'] },
  'links-setup': { screen: 'LinksSetupScreen', subject: ['slug'] },
  'converted-org-setup': { screen: 'ConvertedOrgProfileSetupScreen', identity: ['step'] },
  'logo-setup': { screen: 'LogoSetupScreen', subject: ['slug'] },
};

/** The screens of a visitor, and of a member on the way in. */
export const loggedOutRoutes: RouteTable<LoggedOutRouteName> = {
  home: { screen: 'HomeScreen' },
  start: {
    screen: 'StartScreen',
    identity: ['inviteStep', 'inviteRecipientProfileId', 'inviteComplete'],
    subject: ['invite'],
  },
  'start-link': { screen: 'StartLinkScreen' },
  'notifications-prompt': { screen: 'NotificationsPromptScreen', options: noGestures },
  'email-login': { screen: 'EmailLoginScreen' },
  'email-signup': { screen: 'EmailSignupScreen' },
  'reset-password': { screen: 'ResetPasswordScreen', subject: ['token'] },
  'token-login': { screen: 'TokenLoginScreen', subject: ['token'] },
  'finish-profile': { screen: 'FinishProfileScreen', options: noGestures, identity: ['step', 'substep'] },
  'profile-dupe-list-logged-out': profileDupeList,
  'profile-verify-ownership-logged-out': profileVerifyOwnership,
  'accept-invite': acceptInvite,
  'follow-love': { screen: 'FollowLoveScreen', identity: ['step'] },
  'add-business-profile-logged-out': addBusinessProfile,
  'start-add-work': { screen: 'StartAddWorkScreen', identity: ['step'] },
  'pro-setup-logged-out': proSetup,
  welcome: { screen: 'WelcomeScreen' },
  terms: { screen: 'TermsScreen', options: modal },
  privacy: { screen: 'PrivacyPolicyScreen', options: modal },
  contact,
  web: { screen: 'WebContentScreen' },
  'browser-modal': browserModal,
  'account-deleted-confirmation': { screen: 'AccountDeletedConfirmationScreen' },
};

type TabScreen = Exclude<TabTreeRouteName, 'tab-nav' | 'feed' | 'my-profile' | 'my-org'>;

/** The screens in the tabs, and the one that opens above them. */
export const tabTreeRoutes: RouteTable<TabScreen> = {
  'feed-work-detail': { screen: 'WorkDetailScreen', options: workDetail, identity: ['slug'] },
  'feed-screen': { screen: 'FeedScreen' },
  discover: { screen: 'DiscoverScreen' },
  jobs: { screen: 'JobBoardScreen' },
  'get-published': { screen: 'GetPublishedScreen' },
  menu: { screen: 'MenuScreen' },
  'my-profile-screen': { screen: 'MyProfileScreen' },
  'my-org-screen': { screen: 'MyOrgScreen', subject: ['slug'] },
};

/**
 * What tells the entries of a route apart, as text. It is never undefined: to the navigator that would mean that the
 * route has no identity at all.
 */
export function getRouteIdentity({ identity }: Pick<ScreenRoute, 'identity'>, params: Params = {}): string {
  if (typeof identity === 'function') return identity(params);
  return readTexts(identity ?? [], params).join('/');
}

export function getRouteSubject({ subject }: ScreenRoute, params: Params = {}): readonly string[] {
  return readTexts(subject ?? [], params);
}

/** A parameter that came by link is a text, the same one from inside the app may be a number. */
function readTexts(names: readonly string[], params: Params): readonly string[] {
  return names.map((name) => String((params[name] as string | null) ?? ''));
}

const allRoutes: Readonly<Record<string, ScreenRoute>> = {
  ...loggedOutRoutes,
  ...loggedInRoutes,
  ...tabTreeRoutes,
};

/** The declaration of a screen, whichever navigator holds it; nothing for a route that is a navigator itself. */
export function getScreenRoute(name: string): ScreenRoute | undefined {
  return Object.hasOwn(allRoutes, name) ? allRoutes[name] : undefined;
}
