import { useEffect, useEffectEvent } from 'react';

import { subscribeToInAppNotifications } from '@/core/push/realtime';
import { useIsFocused } from '@/navigation/focus';

import { useMissedNews } from './useMissedNews';

/** Whatever happens to a member may concern a list of their jobs or submissions: a step of the other side, or a message. */
export function useRefreshOnNews(viewerId: number | null, onNews: () => void) {
  const isFocused = useIsFocused();
  const refresh = useEffectEvent(onNews);
  useEffect(() => {
    if (!isFocused || viewerId === null) return undefined; // the list loads anew when the member comes back
    return subscribeToInAppNotifications(viewerId, () => refresh());
  }, [isFocused, viewerId]);
  useMissedNews(onNews);
}
