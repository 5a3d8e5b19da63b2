import { useEffect, useEffectEvent } from 'react';

import type { NotificationMessage } from '@/core/push/inAppNotifications';
import { subscribeToInAppNotifications } from '@/core/push/realtime';
import { useIsFocused } from '@/navigation/focus';

import { useMissedNews } from './useMissedNews';

/** What news can be about, as far as lists follow them. Messages are about all that people talk of. */
const NEWS_TYPES = {
  jobs: ['job_post_activity', 'message'],
  submissions: ['submission', 'message'],
  conversations: ['message'],
  roster: ['agency_roster'],
} as const;

interface News {
  readonly viewerId: number | null;
  readonly about: keyof typeof NEWS_TYPES;
}

/** Reads a list again on news about what it shows, as long as it is in front: else it loads anew on the way back. */
export function useRefreshOnNews({ viewerId, about }: News, onNews: () => void) {
  const isFocused = useIsFocused();
  const receive = useEffectEvent(({ request }: NotificationMessage) => {
    const type = request.content.data?.notificationType;
    // Whoever doesn't say what it is about may mean the list.
    if (typeof type !== 'string' || NEWS_TYPES[about].some((one) => one === type)) onNews();
  });
  useEffect(() => {
    if (!isFocused || viewerId === null) return undefined;
    return subscribeToInAppNotifications(viewerId, (notification) => receive(notification));
  }, [isFocused, viewerId]);
  useMissedNews(onNews);
}
