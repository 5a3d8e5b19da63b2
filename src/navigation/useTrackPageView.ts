import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useSession } from '@/core/session/SessionProvider';
import { shallowEqual } from '@/core/store/store';
import { trackPageView, type PageViewInfo } from '@/core/tracking/tracking';
import { getWebPathFromRoute } from '@/navigation/paths/webPaths';

import { useIsFocused } from './focus';

/**
 * Sends the screen's page view when it shows, when the member comes back to it, and when a watched value changes.
 * `enabled` may be any value; a record that is still missing counts as false.
 */
export function useTrackPageView(
  page: PageViewInfo,
  ...[watched = [], ...options]: [watched?: readonly unknown[], enabled?: unknown]
) {
  const isEnabled = options.length === 0 || Boolean(options[0]);
  const session = useSession();
  const route = useRoute();
  const isFocused = useIsFocused();
  const lastRef = useRef<{ isEnabled: boolean; isFocused: boolean; watched: readonly unknown[] } | null>(
    null,
  );

  useEffect(() => {
    const last = lastRef.current;
    lastRef.current = { isEnabled, isFocused, watched };
    const isSeenAnew =
      !last?.isEnabled || (isFocused && !last.isFocused) || !shallowEqual(watched, last.watched);
    if (!isEnabled || !isSeenAnew) return;

    const { path } = getWebPathFromRoute({ routeName: route.name, params: route.params });
    void trackPageView(session, { ...page, path: path ?? `/${route.name}` });
  });
}
