import { findFocusedRoute, type InitialState } from '@react-navigation/native';

import { isRecord } from '@/core/errors';
import { dropHandedOnTap, getLaunchTap, handOnTap, takeHandedOnTap } from '@/core/push/launchTap';
import { subscribeToNotificationResponse } from '@/core/push/pushNotifications';
import { config } from '@/core/settings/config';
import { restartApp } from '@/core/start/restartApp';
import { getSavedAppState, hasSecret } from '@/core/storage/savedAppState';
import { customGetStateFromPath } from '@/navigation/paths/getStateFromWebPath';
import {
  isLoggedOutOnlyPath,
  isLoggedOutPath,
  LOGGED_IN_LINKING_CONFIG,
  LOGGED_OUT_LINKING_CONFIG,
  type LinkingConfig,
} from '@/navigation/paths/linkingConfig';
import { readText } from '@/navigation/readParams';
import type { RouteParams } from '@/navigation/routeNames';
import { mustLinksWait, onFollowedLink, onLinksFree } from '@/navigation/waitingLinks';
import { appSchemePrefix, getLaunchLink, onAddress } from '@/platform/links';
import type { PushTap } from '@/platform/push.types';

export { customGetStateFromPath } from '@/navigation/paths/getStateFromWebPath';

/** A link comes from anywhere, a notification only from the service. */
type LinkSource = 'link' | 'notification';

/** How the screens in use are opened from outside. */
export interface NativeLinking {
  readonly prefixes: readonly string[];
  readonly config: LinkingConfig;
  /** Tells each address to open; gives the end of the subscription. */
  readonly subscribe: (listener: (address: string) => void) => () => void;
  /** The address that started the app, or null. */
  readonly getInitialURL: () => Promise<string | null>;
  readonly getStateFromPath: typeof customGetStateFromPath;
}

const prefixes = [config.appUrl, appSchemePrefix];

interface Arrival {
  readonly address: string;
  readonly source: LinkSource;
}

/** The link that a visitor has to log in for. It opens once, after the login, also if the phone ends the app before. */
let heldLink: string | null = null;
export const getHeldLink = () => heldLink;
export function holdLink(address: string) {
  heldLink = address;
}

/** What arrived last while there were no screens to open it, or something that it would have broken off. */
let waitingArrival: Arrival | null = null;

/** The notification that was opened last. The phone tells of its press for as long as the app's code runs. */
let openedTap: { readonly id: string; readonly openedAt: number } | null = null;

/** What the mails of a signup lead to: a part of its questions. */
const SIGNUP_MAIL_PAGES = ['profile-verify-ownership-logged-out', 'profile-dupe-list-logged-out'];

/** Where a signup begins; whoever is in the middle of one is past them. */
const LOGIN_PAGES = [
  'home',
  'start',
  'start-link',
  'email-login',
  'email-signup',
  'reset-password',
  'token-login',
];

export function getNativeLinking(isLoggedIn: boolean): NativeLinking {
  return {
    prefixes,
    config: isLoggedIn ? LOGGED_IN_LINKING_CONFIG : LOGGED_OUT_LINKING_CONFIG,
    subscribe: handleNavigationLinkingSubscribe(isLoggedIn),
    getInitialURL: handleNavigationLinkingGetInitialURL(isLoggedIn),
    getStateFromPath: customGetStateFromPath,
  };
}

export function handleNavigationLinkingSubscribe(isLoggedIn: boolean): NativeLinking['subscribe'] {
  return (listener) => {
    const open = (arrival: Arrival) => {
      if (!mustWait(arrival, isLoggedIn))
        listener(getAllowedUrl(arrival.address, isLoggedIn, arrival.source));
    };
    const openWaiting = () => {
      const held: Arrival | null =
        isLoggedIn && heldLink !== null ? { address: heldLink, source: 'link' } : null;
      const arrival = waitingArrival ?? held;
      waitingArrival = null;
      if (isLoggedIn) heldLink = null;
      if (arrival) open(arrival);
    };
    openWaiting();
    const ends = [onArrival(open), onLinksFree(openWaiting)];
    return () => ends.forEach((end) => end());
  };
}

/** Keeps what arrives in the middle of something for later. */
function mustWait(arrival: Arrival, isLoggedIn: boolean): boolean {
  if (!mustLinksWait()) return false;
  const page = getVisitorPage(arrival.address);
  if (page && SIGNUP_MAIL_PAGES.includes(page)) return false;
  // A login link that is pressed again has done its part.
  if (!page || !hasDoneItsPart(getAppPath(arrival.address)!, isLoggedIn)) waitingArrival = arrival;
  return true;
}

/** Who starts the app at a question of the signup goes on there. */
function isSignupQuestion(address: string): boolean {
  const page = getVisitorPage(address);
  return page !== undefined && !LOGIN_PAGES.includes(page);
}

/** The screen that an address opens for a visitor, if it does. */
function getVisitorPage(address: string): string | undefined {
  const path = getAppPath(address);
  return path === null
    ? undefined
    : customGetStateFromPath(path, LOGGED_OUT_LINKING_CONFIG)?.routes.at(-1)?.name;
}

/** For the time when no screens can show: what arrives opens with the next subscription. */
export function holdArrivals(): () => void {
  return onArrival((arrival) => {
    waitingArrival = arrival;
  });
}

function onArrival(listener: (arrival: Arrival) => void): () => void {
  const ends = [
    onAddress((address) => listener({ address, source: 'link' })),
    onFollowedLink((path) => listener({ address: appSchemePrefix + path, source: 'link' })),
    subscribeToNotificationResponse(({ notification }) => {
      openedTap = { id: notification.request.identifier, openedAt: Date.now() };
      const path = getPushPath(notification.request.content.data);
      if (path?.startsWith('/')) listener({ address: appSchemePrefix + path, source: 'notification' });
    }),
  ];
  return () => ends.forEach((end) => end());
}

export function handleNavigationLinkingGetInitialURL(isLoggedIn: boolean): NativeLinking['getInitialURL'] {
  return async () => {
    const [address, source] = await getInitialUrl();
    if (address === null) return null;
    const tap = source === 'notification' ? getNewTap() : null;
    if (tap) openedTap = { id: tap.notification.request.identifier, openedAt: Date.now() };
    if (waitingArrival?.address === address) waitingArrival = null; // pressed while the app was starting, it came twice
    const hasToWait =
      mustLinksWait() && !isSignupQuestion(address) && mustWait({ address, source }, isLoggedIn);
    return hasToWait ? null : getAllowedUrl(address, isLoggedIn, source);
  };
}

/** What started the app: a notification that leads somewhere, a link, or neither; and when it was pressed. */
export async function getInitialUrl(): Promise<
  [address: string, source: LinkSource, pressedAt: number] | [null, null, null]
> {
  await takeHandedOnTap();
  // The phone may still have the link of an earlier start.
  const path = getPushPath(getNewTap()?.notification.request.content.data);
  if (path) return [appSchemePrefix + path, 'notification', Date.now()];
  const link = await getLaunchLink();
  return link ? [link.address, 'link', link.pressedAt] : [null, null, null];
}

function getNewTap(): PushTap | null {
  try {
    const tap = getLaunchTap();
    return tap && tap.notification.request.identifier !== openedTap?.id ? tap : null;
  } catch {
    return null;
  }
}

/** Starts the app anew. A pressed notification that hasn't opened yet opens then; a link, the phone keeps by itself. */
export async function startAnew(): Promise<void> {
  try {
    const tap = await findUnseenTap();
    if (tap) await handOnTap(tap);
  } catch (error) {
    console.log('Unable to keep the pressed notification', error);
  }
  try {
    await restartApp();
  } catch (error) {
    await dropHandedOnTap(); // this run goes on, and opens it itself
    throw error;
  }
}

/** The last press, unless its page is among the screens that come back, or a link was pressed since. */
async function findUnseenTap(): Promise<PushTap | null> {
  if (waitingArrival) return waitingArrival.source === 'notification' ? getLaunchTap() : null;
  const newTap = getNewTap();
  if (newTap || !openedTap) return newTap;
  const saved = await getSavedAppState();
  return saved && saved.savedAt < openedTap.openedAt ? getLaunchTap() : null;
}

/** Whether the member left at a screen that a link opened with a secret. That isn't stored: only the link still has it. */
export function wasLeftAtSecret(navState: InitialState, address: string): boolean {
  const path = getAppPath(address);
  if (path === null || !hasSecret(path)) return false;
  const left = findFocusedRoute(navState)?.name;
  return [LOGGED_OUT_LINKING_CONFIG, LOGGED_IN_LINKING_CONFIG].some(
    (paths) => customGetStateFromPath(path, paths)?.routes.at(-1)?.name === left,
  );
}

/** The address to open in the place of one that the member, or the visitor, may not open now. */
export function getAllowedUrl(address: string, isLoggedIn: boolean, source: LinkSource): string {
  const path = getAppPath(address);
  if (path === null || source === 'notification') return address;
  // "/webster" and "/appleby" begin like pages for visitors, and are members.
  const isForVisitors = isLoggedOutPath(path) && customGetStateFromPath(path, LOGGED_OUT_LINKING_CONFIG);
  if (isLoggedIn) return isForVisitors && hasDoneItsPart(path, isLoggedIn) ? `${appSchemePrefix}/` : address;
  if (isForVisitors) return address;

  heldLink = address;
  const slug = getLinkedProfileSlug(path);
  return `${appSchemePrefix}/home${slug ? `?profileSlug=${encodeURIComponent(slug)}` : ''}`;
}

/** Whether a path only leads in. The mail for a new password is read by members too, who forgot it elsewhere. */
function hasDoneItsPart(path: string, isLoggedIn: boolean): boolean {
  const isForPassword = /^\/reset-password\?(.*&)?token=./.test(path);
  return isLoggedOutOnlyPath(path) && !(isLoggedIn && isForPassword);
}

/** Whose profile a path shows. A visitor may be the one whom it is about. */
function getLinkedProfileSlug(path: string): string | null {
  const state = customGetStateFromPath(path, LOGGED_IN_LINKING_CONFIG);
  const route = state?.routes.at(-1);
  return route?.name === 'profile' ? readText((route.params as RouteParams | undefined)?.slug) : null;
}

/** The path of one of the app's own addresses, or null for an address of somebody else. */
function getAppPath(address: string): string | null {
  for (const prefix of prefixes) {
    if (!address.startsWith(prefix)) continue;
    const rest = address.slice(prefix.length);
    // "https://pelgra.com.example" begins like the app's address, and is not.
    if (prefix.endsWith('/') || rest === '' || /^[/?#]/.test(rest)) return rest.replace(/^\/*/, '/');
  }
  return null;
}

function getPushPath(data: unknown): string | null {
  return isRecord(data) && typeof data.path === 'string' ? data.path : null;
}

/** The screens that an address opens, or nothing for one that is not the app's. */
export function getStateFromAddress(address: string, { config: paths }: NativeLinking) {
  const path = getAppPath(address);
  return path === null ? undefined : customGetStateFromPath(path, paths);
}
