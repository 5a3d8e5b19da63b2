import { useEffect, useEffectEvent } from 'react';

import { subscribeToInAppNotifications } from '@/core/push/realtime';
import { useIsFocused } from '@/navigation/focus';
import { useCatchUp } from '@/ui/theme/useCatchUp';

/** Whatever happens to the member may concern a list of jobs: a step of the other side, or a message about one. */
export function useRefreshOnNews(viewerId: number | null, onNews: () => void) {
  const isFocused = useIsFocused();
  const refresh = useEffectEvent(onNews);
  useEffect(() => {
    if (!isFocused || viewerId === null) return undefined; // the list loads anew when the member comes back
    return subscribeToInAppNotifications(viewerId, () => refresh());
  }, [isFocused, viewerId]);
  useCatchUp(() => {
    if (isFocused) onNews();
  });
}
