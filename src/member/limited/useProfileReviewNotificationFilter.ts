import { useEffect, useEffectEvent } from 'react';

import { registerInAppNotificationFilter } from '@/core/push/inAppNotifications';
import { useSessionActions } from '@/core/session/SessionProvider';
import { useIsFocused } from '@/navigation/focus';

import { markProfileReviewUnseen, readProfileReview } from './profileReviewNews';

/**
 * Keeps the news of a profile's review from a screen where it would disturb, as long as that is in front; the profile
 * tells it later. What the member may do now counts at once.
 */
export function useProfileReviewNotificationFilter() {
  const isFocused = useIsFocused();
  const { refreshSession } = useSessionActions();

  const keepForLater = useEffectEvent((data: unknown): boolean => {
    const review = readProfileReview(data);
    if (!review) return true;
    setTimeout(() => {
      void markProfileReviewUnseen(review.profileId, review.type);
      void refreshSession();
    });
    return false;
  });
  useEffect(
    () =>
      isFocused
        ? registerInAppNotificationFilter(({ request }) => keepForLater(request.content.data))
        : undefined,
    [isFocused],
  );
}
