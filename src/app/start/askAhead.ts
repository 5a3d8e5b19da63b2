import { findFocusedRoute, type InitialState } from '@react-navigation/native';

import { ApiClient } from '@/core/api/ApiClient';
import { getViewerProfile, type Session } from '@/core/session/session';
import { getSavedAppState } from '@/core/storage/savedAppState';
import { askForFirstFeed } from '@/features/feed/screen/askForFirstFeed';

import { readNavState } from './savedNavState';

interface FirstScreen {
  readonly apiClient: ApiClient;
  /** Without one, the app begins with the feed. */
  readonly navState: InitialState | null | undefined;
  readonly viewerSlug: string;
  readonly isGrouped: boolean;
}

/** Asks for what the member's first screen will show, before that screen is drawn. */
export function askForFirstScreen({ navState, ...viewer }: FirstScreen) {
  const front = navState && findFocusedRoute(navState);
  if (front && front.name !== 'feed-screen') return;
  askForFirstFeed({ ...viewer, values: { ...front?.params } });
}

/**
 * The same while the app still loads. Before it is known who is here, that is most likely the member who was here last,
 * where they left.
 */
export async function askForLastScreen(session: Promise<Session>) {
  const saved = await getSavedAppState();
  const viewerSlug = saved ? saved.viewerSlug : getViewerProfile(await session.catch(() => null))?.slug;
  if (typeof viewerSlug !== 'string') return;
  const navState = saved && readNavState(saved.navState);
  askForFirstScreen({ apiClient: new ApiClient(), navState, viewerSlug, isGrouped: false });
}
