import { useEffect } from 'react';

import { registerInAppNotificationFilter } from '@/core/push/inAppNotifications';

import { markProfileReviewUnseen, readProfileReview } from './profileReviewNews';

/** Keeps the news of a profile's review from a screen where it would disturb; the profile tells it later. */
export function useProfileReviewNotificationFilter() {
  useEffect(() => registerInAppNotificationFilter(({ request }) => keepForLater(request.content.data)), []);
}

function keepForLater(data: unknown): boolean {
  const review = readProfileReview(data);
  if (review) setTimeout(() => void markProfileReviewUnseen(review.profileId, review.type));
  return !review;
}
