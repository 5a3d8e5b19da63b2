import { useEffect, useEffectEvent } from 'react';

import { useIsFocused } from '@/navigation/focus';
import { isAsked, readNumber } from '@/navigation/readParams';
import { getWorkDetailRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';

import type { WorkFeedProps } from '../WorkFeed';

interface InitialWorkParams extends Pick<WorkFeedProps, 'works' | 'stale' | 'loading' | 'error'> {
  readonly collectionId: string;
  readonly workDetailRouteName: string;
}

/**
 * Opens the work that a link named, over the page of the list that it stands in. For that page itself: the list may not be
 * what it begins with.
 */
export function useInitialWork({ collectionId, workDetailRouteName, ...list }: InitialWorkParams) {
  const { initialWorkSlug, comments, commentId, loves } = useRouteParams();
  const { navigate, replaceParams, isFocused } = useRouter();
  const isInFront = useIsFocused(); // the member may have gone elsewhere while the list was loading
  const isReady = Boolean(list.works) && !list.stale && !list.loading && !list.error;
  const slug = isReady && isInFront && typeof initialWorkSlug === 'string' ? initialWorkSlug : '';

  const open = useEffectEvent(() => {
    if (!isFocused()) return; // they went in this very moment
    // Cleared first: on the way back the work would open again.
    replaceParams({ initialWorkSlug: null, comments: null, commentId: null, loves: null });
    navigate(
      getWorkDetailRoute(slug, workDetailRouteName, {
        collectionId,
        comments: isAsked(comments),
        commentId: readNumber(commentId) || null,
        loves: isAsked(loves),
      }),
    );
  });
  useEffect(() => {
    if (slug) open();
  }, [slug]);
}
