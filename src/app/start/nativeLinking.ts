import { isRecord } from '@/core/errors';
import { subscribeToNotificationResponse } from '@/core/push/pushNotifications';
import { config } from '@/core/settings/config';
import { customGetStateFromPath, type PathState } from '@/navigation/paths/getStateFromWebPath';
import {
  isLoggedOutOnlyPath,
  isLoggedOutPath,
  LOGGED_IN_LINKING_CONFIG,
  LOGGED_OUT_LINKING_CONFIG,
  type LinkingConfig,
} from '@/navigation/paths/linkingConfig';
import { appSchemePrefix, getLaunchAddress, onAddress } from '@/platform/links';
import { getLastTap } from '@/platform/push';

export { customGetStateFromPath } from '@/navigation/paths/getStateFromWebPath';

/** A link comes from anywhere, a notification only from the service. */
export type LinkSource = 'link' | 'notification';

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

/** The link that a visitor has to log in for. It opens once, after the login. */
let heldLink: string | null = null;

/** What arrived last while there were no screens to open it. */
let earlyArrival: Arrival | null = null;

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
    const open = ({ address, source }: Arrival) => listener(getAllowedUrl(address, isLoggedIn, source));
    const held: Arrival | null =
      isLoggedIn && heldLink !== null ? { address: heldLink, source: 'link' } : null;
    const arrival = earlyArrival ?? held;
    earlyArrival = null;
    if (isLoggedIn) heldLink = null;
    if (arrival) open(arrival);
    return onArrival(open);
  };
}

/** For the time when no screens can show: what arrives opens with the next subscription. */
export function holdArrivals(): () => void {
  return onArrival((arrival) => {
    earlyArrival = arrival;
  });
}

function onArrival(listener: (arrival: Arrival) => void): () => void {
  const ends = [
    onAddress((address) => listener({ address, source: 'link' })),
    subscribeToNotificationResponse(({ notification }) => {
      const path = getPushPath(notification.request.content.data);
      if (path?.startsWith('/')) listener({ address: appSchemePrefix + path, source: 'notification' });
    }),
  ];
  return () => ends.forEach((end) => end());
}

export function handleNavigationLinkingGetInitialURL(isLoggedIn: boolean): NativeLinking['getInitialURL'] {
  return async () => {
    const [address, source] = await getInitialUrl();
    return address === null ? null : getAllowedUrl(address, isLoggedIn, source);
  };
}

/** What started the app: a link, a notification that leads somewhere, or neither. */
export async function getInitialUrl(): Promise<[address: string, source: LinkSource] | [null, null]> {
  const link = await getLaunchAddress();
  if (link) return [link, 'link'];
  try {
    const path = getPushPath(getLastTap()?.notification.request.content.data);
    return path ? [appSchemePrefix + path, 'notification'] : [null, null];
  } catch {
    return [null, null];
  }
}

/** The address to open in the place of one that the member, or the visitor, may not open now. */
export function getAllowedUrl(address: string, isLoggedIn: boolean, source: LinkSource): string {
  const path = getAppPath(address);
  if (path === null || source === 'notification') return address;
  // "/webster" and "/appleby" begin like pages for visitors, and are members.
  const isForVisitors = isLoggedOutPath(path) && customGetStateFromPath(path, LOGGED_OUT_LINKING_CONFIG);
  if (isLoggedIn) return isForVisitors && isLoggedOutOnlyPath(path) ? `${appSchemePrefix}/` : address;
  if (isForVisitors) return address;

  heldLink = address;
  return `${appSchemePrefix}/home`;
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
export function getStateFromAddress(
  address: string,
  { config: paths }: NativeLinking,
): PathState | undefined {
  const path = getAppPath(address);
  return path === null ? undefined : customGetStateFromPath(path, paths);
}
