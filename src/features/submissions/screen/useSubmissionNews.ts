import { useEffect, useEffectEvent } from 'react';

import { isRecord } from '@/core/errors';
import { type NotificationMessage, registerInAppNotificationFilter } from '@/core/push/inAppNotifications';
import { subscribeToNotificationResponse } from '@/core/push/pushNotifications';
import { useIsFocused, useRefocused } from '@/navigation/focus';

/** Tells of news about the submission that the member looks at, and of their return to it. No banner is needed then. */
export function useSubmissionNews(submissionId: number, onNews: () => void) {
  const isFocused = useIsFocused();
  const tell = useEffectEvent(onNews);
  useRefocused(onNews);

  useEffect(() => {
    if (!isFocused) return undefined;
    const isAboutIt = ({ request }: NotificationMessage) => {
      const { data } = request.content;
      return isRecord(data) && data.submissionId === submissionId;
    };
    const ends = [
      registerInAppNotificationFilter((notification) => {
        if (!isAboutIt(notification)) return true;
        setTimeout(() => tell());
        return false;
      }),
      subscribeToNotificationResponse(({ notification }) => {
        if (isAboutIt(notification)) setTimeout(() => tell());
      }),
    ];
    return () => ends.forEach((end) => end());
  }, [isFocused, submissionId]);
}
