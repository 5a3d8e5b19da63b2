import { useEffect } from 'react';

import { registerInAppNotificationFilter } from '@/core/push/inAppNotifications';
import { isNotificationPushData } from '@/core/push/pushNotifications';

import { markProfileReviewUnseen } from './profileReviewNews';

const REVIEWS: { readonly [notificationType: string]: 'approved' | 'rejected' | undefined } = {
  profile_approved: 'approved',
  profile_rejected: 'rejected',
};

/** Keeps the news of a profile's review from a screen where it would disturb; the profile tells it later. */
export function useProfileReviewNotificationFilter() {
  useEffect(() => registerInAppNotificationFilter(({ request }) => keepForLater(request.content.data)), []);
}

function keepForLater(data: unknown): boolean {
  if (!isNotificationPushData(data)) return true;
  const review = REVIEWS[data.notificationType];
  if (!review) return true;
  setTimeout(() => void markProfileReviewUnseen(data.toProfileId, review));
  return false;
}
