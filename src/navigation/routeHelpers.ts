import { DEFAULT_FEED_TYPE, type FeedType } from './paths/feedTypes';
import type { FlatParams, RouteName, RouteParams, RouteRecord } from './routeNames';

type Id = string | number;

/** Makes the function that leads to one screen. A screen that takes no parameters needs none: write its name. */
const leadTo =
  <Params extends FlatParams<Params>>(routeName: RouteName) =>
  (params: Params): RouteRecord => ({ routeName, params });

export interface ContactParams {
  readonly subject?: string | null;
  readonly body?: string | null;
  /** Adds the sender's name to the subject. */
  readonly appendName?: boolean | null;
  /** The page that the message is about. */
  readonly path?: string | null;
}

export function getContactRoute({ subject, body, appendName, path }: ContactParams): RouteRecord {
  return { routeName: 'contact', params: { subject, body, appendName, path } };
}

export interface ProfileRouteOptions {
  /** The member's own page, which has its place among the tabs. */
  readonly isOwn?: boolean;
  readonly isOwnOrg?: boolean;
  readonly tab?: string | null;
  readonly groupId?: Id | null;
}

export function getProfileRoute(
  slug: string,
  { isOwn, isOwnOrg, tab, groupId }: ProfileRouteOptions = {},
): RouteRecord {
  const routeName = isOwn ? 'my-profile-screen' : isOwnOrg ? 'my-org-screen' : 'profile';
  return { routeName, params: { slug, ...(tab && { tab }), ...(groupId && { groupId }) } };
}

/** The tabs of what the member is, and of an organisation that they act for; `source` says what sent them. */
export const getMyProfileRoute = leadTo<{ readonly source: string }>('my-profile');
export const getMyOrgRoute = leadTo<{ readonly slug: string; readonly source: string }>('my-org');

export interface WorkDetailParams extends RouteParams {
  /** The list that the member can go on through from the work. */
  readonly collectionId?: string | null;
  readonly subcollectionId?: string | null;
}

/** The route name given only says where the work is opened from. */
export function getWorkDetailRoute(
  slug: string,
  routeName: string,
  { collectionId, subcollectionId, ...params }: WorkDetailParams = {},
): RouteRecord {
  if (!collectionId && routeName !== 'standalone-work-detail') {
    console.warn('Navigating to work detail without collection ID');
  }
  const place = collectionId
    ? { collection: collectionId, ...(subcollectionId && { subcollection: subcollectionId }) }
    : { collection: null, routeKey: null };
  return { routeName: 'standalone-work-detail', params: { slug, ...place, ...params } };
}

/** `source` says where the member was asked for photos. */
export const getAddWorkRoute = leadTo<{
  /** Whose photos they will be; without one, the member's own or those of their organisation. */
  readonly slug?: string | null;
  readonly source?: string;
  /** The genre to start with. */
  readonly category?: string | null;
}>('add-work');

export const getEditWorkRoute = leadTo<{
  readonly workSlug: string;
  /** On whose behalf; without one, the work's credits tell. */
  readonly slug?: string | null;
}>('edit-work');

export interface ContentCategoryRouteParams {
  readonly slug: string;
  readonly feedType?: FeedType | null;
  /** Further parameters of the feed; they may replace its type and genre. */
  readonly feedParams?: RouteParams;
}

/** The feed of one genre. */
export function getContentCategoryRoute({
  slug,
  feedType,
  feedParams,
}: ContentCategoryRouteParams): RouteRecord {
  return {
    routeName: 'category-feed',
    params: { type: feedType || DEFAULT_FEED_TYPE, category: slug, ...feedParams },
  };
}

/** Photo search; `source` says where it was opened. */
export function getWorkSearchRoute<Params extends FlatParams<Params>>(
  searchParams: Params,
  source: string,
): RouteRecord {
  return { routeName: 'works', params: { ...searchParams, source } };
}

export function getSubmissionDetailRoute<Params extends FlatParams<Params>>(params: Params): RouteRecord {
  return { routeName: 'submission', params };
}

export function getSubmissionRoute<Params extends FlatParams<Params>>(
  params: Params,
  _options?: { readonly forceDetail?: boolean },
): RouteRecord {
  return getSubmissionDetailRoute(params);
}

/** A submission that is still being put together. */
export const getSubmitRoute = leadTo<{
  readonly slug: string;
  readonly submissionId: Id;
  /** The call, and how the member came from it. */
  readonly orgSlug?: string;
  readonly catSlug?: string;
  readonly buttonUsed?: string | null;
  readonly groupId?: string | null;
}>('submit');

/** The dashboard of a magazine, where it may show one submission or call at once. */
export const getPublisherDashboardRoute = leadTo<{
  readonly slug: string;
  readonly submissionId?: Id | null;
  readonly categoryId?: Id | null;
}>('submission-admin');

interface InboxParams extends RouteParams {
  /** "inbox-other" shows the inbox of somebody else. */
  readonly routeName?: Extract<RouteName, 'inbox' | 'inbox-other' | 'get-published'>;
}

const getInboxRoute = (tab: string, { routeName = 'inbox', ...params }: InboxParams): RouteRecord => ({
  routeName,
  params: { tab, ...params },
});

export const getSubmissionListRoute = (params: InboxParams = {}) => getInboxRoute('submissions', params);
export const getConversationListRoute = (params: InboxParams = {}) => getInboxRoute('messages', params);
export const getNotificationListRoute = (params: InboxParams = {}) => getInboxRoute('notifications', params);

export function getCallForWorkRoute(orgSlug: string, catSlug: string, groupId?: Id | null): RouteRecord {
  return { routeName: 'category-detail', params: { orgSlug, catSlug, groupId } };
}

export const getAddCallForWorkRoute = leadTo<{ readonly orgSlug: string }>('add-category');
export const getEditCallForWorkRoute = leadTo<{ readonly orgSlug: string; readonly categoryId: Id }>(
  'edit-category',
);

export function getCallForWorkListRoute<Params extends FlatParams<Params>>(params: Params): RouteRecord {
  const { level, orgType, q } = params as RouteParams;
  return { routeName: level || orgType || q ? 'get-published-detail' : 'get-published', params };
}

export function getConversationRoute<Params extends FlatParams<Params>>(params: Params): RouteRecord {
  return { routeName: 'conversation', params: { ...params } };
}

/** A city that was cleared is written into the filters as "any": left out, it would mean the member's own. */
export function getJobBoardRoute<Params extends FlatParams<Params>>(params: Params): RouteRecord {
  const { cityName } = params as { cityName?: unknown };
  return { routeName: 'jobs', params: cityName === null ? { ...params, cityName: 'any' } : params };
}

/** A member's own side of it, for our team. */
export const getMemberJobsRoute = leadTo<{
  readonly memberSlug: string;
  readonly tab: 'posted' | 'applied';
}>('member-jobs');

/** Who applied for a job. */
export const getJobContractListRoute = leadTo<{
  readonly jobPostSlug: string;
  readonly clientContractStatus?: string | null;
  readonly clientStatus?: string | null;
  readonly moderationStatus?: string | null;
}>('job-contract-list');

export function getDiscoverRoute<Params extends FlatParams<Params>>(params: Params): RouteRecord {
  return { routeName: 'discover', params };
}

export function getFindPeopleRoute<Params extends FlatParams<Params>>(params: Params): RouteRecord {
  return { routeName: 'find-people', params };
}

export function getStartRoute<Params extends FlatParams<Params>>(params: Params): RouteRecord {
  return { routeName: 'start', params };
}

/** The settings of a profile: all sections, or one of them. Without a slug they are the member's own. */
export const getSettingsListRoute = leadTo<{ readonly slug?: string | null }>('settings-list');
export const getSettingsRoute = leadTo<{ readonly slug?: string | null; readonly section: string }>(
  'settings-detail',
);

export const getModelCheckupRoute = leadTo<{
  readonly slug: string;
  readonly source?: 'job' | null;
  /** Where the member goes on afterwards. */
  readonly destPath?: string | null;
}>('model-checkup');

export const getHiringPreferencesRoute = leadTo<{
  readonly slug: string;
  /** The answer that the member gave already. */
  readonly initialFrequency?: string | null;
  readonly version?: 'short' | 'long' | null;
  readonly fromPath: string;
}>('hiring-preferences');

export const getAddBusinessProfileRoute = leadTo<{
  readonly step?: string | null;
  readonly accountType?: string | null;
}>('add-business-profile');

export const getProfileDupeListRoute = leadTo<{
  readonly slug?: string | null;
  readonly target?: string | null;
}>('profile-dupe-list');

export const getInviteTeamRoute = leadTo<{ readonly slug: string }>('invite-team');
export const getBroadcastRoute = leadTo<{ readonly id: Id }>('broadcast-message');
export const getWebsiteAnalyticsRoute = leadTo<{ readonly slug: string }>('website-analytics');

/** A page of the staff's tools, "/dashboard" for one. */
export const getAdminRoute = (subpath: string): RouteRecord => ({ routeName: 'admin', params: { subpath } });
