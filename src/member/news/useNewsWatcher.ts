import { useEffect, useEffectEvent } from 'react';

import { registerInAppNotificationFilter, withdrawInAppNotifications } from '@/core/push/inAppNotifications';
import { subscribeToNotificationResponse } from '@/core/push/pushNotifications';
import { useIsFocused } from '@/navigation/focus';
import type { PushContent } from '@/platform/push.types';

import { useMissedNews } from './useMissedNews';

interface NewsWatcher {
  readonly isMeant: (content: PushContent) => boolean;
  /** The member sees the news on the screen: no notice is needed. */
  readonly hideNotification: boolean;
  readonly onReceived: () => void;
}

/**
 * Tells of news about what is on screen, once they have been dealt with. A screen under others hears nothing: it
 * refreshes when it comes back. What happened while nobody could tell the app counts as news too.
 */
export function useNewsWatcher({ isMeant, hideNotification, onReceived }: NewsWatcher) {
  const isFocused = useIsFocused();
  const tell = useEffectEvent(() => onReceived());
  const receive = useEffectEvent((content: PushContent) => {
    if (!isMeant(content)) return true;
    setTimeout(() => tell());
    return !hideNotification;
  });

  const withdraw = useEffectEvent(() => withdrawInAppNotifications(isMeant));

  useMissedNews(onReceived);
  useEffect(() => {
    if (isFocused && hideNotification) withdraw();
  }, [hideNotification, isFocused]);
  useEffect(() => {
    if (!isFocused) return undefined;
    const ends = [
      registerInAppNotificationFilter(({ request }) => receive(request.content)),
      subscribeToNotificationResponse(({ notification }) => void receive(notification.request.content)),
    ];
    return () => ends.forEach((end) => end());
  }, [isFocused]);
}
