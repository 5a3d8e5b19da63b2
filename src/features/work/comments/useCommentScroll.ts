import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';

import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useScrollContext } from '@/ui/theme/ScrollContext';

/** The sheet has to stand still before its content scrolls. */
const SHEET_OPENS_MS = 400;

/** Lets a comment be scrolled to; the one that a link named comes into view by itself. */
export function useCommentScroll(viewRef: RefObject<View | null>, commentId: number) {
  const { scrollHandleRef } = useScrollContext();
  const router = useRouter();
  const isLinked = String(useRouteParams().commentId ?? '') === String(commentId);

  const scrollIntoView = () => {
    if (viewRef.current) scrollHandleRef.current?.scrollToNode(viewRef.current, { verticalOnly: true });
  };

  const followLink = useEffectEvent(() => {
    router.replaceParams({ commentId: null });
    setTimeout(scrollIntoView, SHEET_OPENS_MS);
  });
  useEffect(() => {
    if (isLinked) followLink();
  }, [isLinked]);

  return scrollIntoView;
}
