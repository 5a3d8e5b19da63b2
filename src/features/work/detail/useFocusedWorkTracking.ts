import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { trackContentView, trackPageView } from '@/core/tracking/tracking';
import type { Work } from '@/domain/works/work';
import { formatWorkTitle } from '@/domain/works/workRules';
import { useIsFocused } from '@/navigation/focus';
import { getWebPathFromRoute } from '@/navigation/paths/webPaths';
import { useRoute } from '@/navigation/useRouteParams';

/** Who swipes on sooner has only passed by. */
const LOOK_MS = 500;

interface FocusedWorkInputs {
  readonly work: Work;
  readonly collectionId: string;
  readonly onRefreshWork: (slug: string) => void;
}

/** Counts each work that the member moves to, and brings it up to date, also when the screen comes back to the front. */
export function useFocusedWorkTracking({ work, collectionId, onRefreshWork }: FocusedWorkInputs) {
  const apiClient = useApiClient();
  const session = useSession();
  const route = useRoute();
  const isFocused = useIsFocused();
  const trackedSlugRef = useRef<string | null>(null);
  const { slug } = work;

  const track = useEffectEvent(() => {
    void trackContentView(apiClient, { contentType: 'work', slug });
    const { path } = getWebPathFromRoute({ routeName: route.name, params: route.params });
    void trackPageView(session, {
      title: formatWorkTitle(work, getViewerProfile(session)?.id ?? null),
      path: path ?? `/works/${slug}`,
      contentGroup: 'work-detail',
      eventType: 'viewedWork',
      data: { workSlug: slug, collectionId, hasSensitiveContent: String(work.hasSensitiveContent) },
    });
  });
  useEffect(() => {
    if (!isFocused || trackedSlugRef.current === slug) return;
    trackedSlugRef.current = slug;
    track();
  }, [isFocused, slug]);

  const [openedSlug] = useState(slug);
  const refresh = useEffectEvent(() => onRefreshWork(slug));
  useEffect(() => {
    if (!isFocused) return undefined;
    const timer = setTimeout(() => refresh(), slug === openedSlug ? 0 : LOOK_MS);
    return () => clearTimeout(timer);
  }, [isFocused, slug, openedSlug]);
}
