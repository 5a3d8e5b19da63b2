import { findFocusedRoute } from '@react-navigation/native';
import { use } from 'react';

import type { Session } from '@/core/session/session';
import { CurrentSessionContext } from '@/core/session/SessionProvider';
import { isValidProfileSlug } from '@/domain/profile/profileSlug';
import { mayOpen } from '@/navigation/mayOpen';
import { customGetStateFromPath } from '@/navigation/paths/getStateFromWebPath';
import { isLoggedOutOnlyPath, LOGGED_OUT_LINKING_CONFIG } from '@/navigation/paths/linkingConfig';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import type { RouteRecord } from '@/navigation/routeNames';
import { linkingRef } from '@/navigation/router';
import { openOutside } from '@/ui/navigation/openOutside';
import { isFilePath } from '@/ui/navigation/siteAddresses';

import { getOwnPath } from './pelgraAddresses';

/** Left to the browser, like every page that the app lacks. */
const BROWSER_ROUTES: readonly string[] = [
  // These do something by being opened, and anybody can write a link to them.
  'start-link',
  'start-submission',
  'profile-verify-ownership',
  'account-deleted-confirmation',
  // These would only show a page of the web app.
  'web',
  'browser-modal',
  'saved-calls-for-work',
];

/** A photo opens above the text: in the feed, where its links lead, it would take the place of the chat. */
const PHOTO_PATH = /^\/works\/([^/?]+)\/?(?:\?|$)/;

/** Opens what an address within a text names: a page of our own in the app, everything else outside it. */
export function useOpenAddress(): (address: string) => void {
  const session = use(CurrentSessionContext) ?? null;
  return (address) => {
    const path = getOwnPath(address)?.replace(PHOTO_PATH, '/standalone-work-detail?slug=$1&') ?? null;
    if (path === null || !isInApp(path, session) || !navigateToPath(path)) openOutside(address);
  };
}

/** Whether the app has a screen for a path, which this very person may open. */
function isInApp(path: string, session: Session | null): boolean {
  const config = linkingRef.current?.config;
  if (!config || isFilePath(path.replace(/\?.*/s, ''))) return false;
  // A member has none of a visitor's pages. "/appleby" begins like one, and is a member.
  if (isLoggedOutOnlyPath(path) && customGetStateFromPath(path, LOGGED_OUT_LINKING_CONFIG)) return false;

  const state = customGetStateFromPath(path, config);
  const route = state && findFocusedRoute(state);
  if (!route || BROWSER_ROUTES.includes(route.name)) return false;
  const target = { routeName: route.name, params: route.params } as RouteRecord;
  // The web app's other pages, such as "/blog", look like somebody's name.
  if (target.routeName === 'profile' && !isValidProfileSlug(String(target.params?.slug))) return false;
  return mayOpen(target, session);
}
