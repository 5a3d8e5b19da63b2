import { useEffect, useEffectEvent, useRef } from 'react';

import { getWebPathFromRoute } from '@/app/links/webPaths';
import { useRoute } from '@/app/useRouteParams';
import { useApiClient } from '@/core/AppContext';
import { isLoggedIn } from '@/core/session';
import { useSession } from '@/core/SessionProvider';
import { trackContentView, trackPageView } from '@/core/tracking';
import { useIsFocused } from '@/ui/theme/focus';

import type { Work } from '../work';
import { formatWorkTitle } from '../workRules';

interface FocusedWorkInputs {
  readonly work: Work;
  readonly collectionId: string;
  readonly onRefreshWork: (slug: string) => void;
}

/** Counts each work that the member moves to, and brings it up to date when the screen comes to the front. */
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
      title: formatWorkTitle(work, isLoggedIn(session) ? session.profile.id : null),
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

  const refresh = useEffectEvent(() => onRefreshWork(slug));
  useEffect(() => {
    if (isFocused) refresh();
  }, [isFocused]);
}
