import { findFocusedRoute, type InitialState } from '@react-navigation/native';

import { ApiClient } from '@/core/api/ApiClient';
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

/** The same before it is known who is here: most likely the member who was here last, where they left. */
export async function askForLastScreen() {
  const saved = await getSavedAppState();
  if (typeof saved?.viewerSlug !== 'string') return;
  const navState = readNavState(saved.navState);
  askForFirstScreen({
    apiClient: new ApiClient(),
    navState,
    viewerSlug: saved.viewerSlug,
    isGrouped: false,
  });
}
