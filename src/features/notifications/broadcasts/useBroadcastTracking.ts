import { useEffect, useEffectEvent } from 'react';

import { useSessionRef } from '@/core/session/SessionProvider';
import { trackEvent } from '@/core/tracking/tracking';
import type { BroadcastMessage } from '@/member/news/broadcastMessage';

/** Tells that a broadcast was seen, and gives what tells the rest. */
export function useBroadcastTracking(
  { displayType, title }: BroadcastMessage,
  presentation: 'in-app' | 'standalone',
) {
  const sessionRef = useSessionRef();
  const track = (type: string) =>
    void trackEvent(sessionRef.current, { type, data: { displayType, title, presentation } });
  const trackView = useEffectEvent(() => track('viewedBroadcast'));
  useEffect(() => trackView(), [displayType, title]);
  return { onExpanded: () => track('expandedBroadcast'), onOpened: () => track('openedBroadcast') };
}
