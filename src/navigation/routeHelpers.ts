import type { FlatParams, RouteName, RouteParams, RouteRecord } from './routeNames';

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
  readonly groupId?: string | number | null;
}

export function getProfileRoute(
  slug: string,
  { isOwn, isOwnOrg, tab, groupId }: ProfileRouteOptions = {},
): RouteRecord {
  const routeName = isOwn ? 'my-profile-screen' : isOwnOrg ? 'my-org-screen' : 'profile';
  return { routeName, params: { slug, ...(tab && { tab }), ...(groupId && { groupId }) } };
}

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

export function getSubmissionDetailRoute<Params extends FlatParams<Params>>(params: Params): RouteRecord {
  return { routeName: 'submission', params };
}

export function getSubmissionRoute<Params extends FlatParams<Params>>(
  params: Params,
  _options?: { readonly forceDetail?: boolean },
): RouteRecord {
  return getSubmissionDetailRoute(params);
}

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

export function getCallForWorkRoute(
  orgSlug: string,
  catSlug: string,
  groupId?: string | number | null,
): RouteRecord {
  return { routeName: 'category-detail', params: { orgSlug, catSlug, groupId } };
}

export function getCallForWorkListRoute<Params extends FlatParams<Params>>(params: Params): RouteRecord {
  const { level, orgType, q } = params as RouteParams;
  return { routeName: level || orgType || q ? 'get-published-detail' : 'get-published', params };
}

export function getConversationRoute<Params extends FlatParams<Params>>(params: Params): RouteRecord {
  return { routeName: 'conversation', params: { ...params } };
}

/** A city that was cleared is written into the filters as "any": left out, it would mean the member's own. */
export function getJobBoardRoute<Params extends FlatParams<Params>>(params: Params): RouteRecord {
  const filters = params as { cityName?: unknown };
  if (filters.cityName === null) filters.cityName = 'any';
  return { routeName: 'jobs', params };
}

export function getDiscoverRoute<Params extends FlatParams<Params>>(params: Params): RouteRecord {
  return { routeName: 'discover', params };
}

export function getFindPeopleRoute<Params extends FlatParams<Params>>(params: Params): RouteRecord {
  return { routeName: 'find-people', params };
}

export function getStartRoute<Params extends FlatParams<Params>>(params: Params): RouteRecord {
  return { routeName: 'start', params };
}
