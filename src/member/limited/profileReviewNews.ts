import { isRecord } from '@/core/errors';
import { isNotificationPushData } from '@/core/push/pushNotifications';
import { getValue, removeValue, setValue } from '@/core/storage/storage';
import { getOwn } from '@/core/store/keyedRecord';

const KEY = 'profileReviewed';

const REVIEWS = { profile_approved: 'approved', profile_rejected: 'rejected' } as const;

/** What news say of a profile's review; null for other news. */
export function readProfileReview(data: unknown) {
  const type = isNotificationPushData(data) && getOwn(REVIEWS, data.notificationType);
  return type ? { profileId: data.toProfileId, type } : null;
}

/** Remembers a review that its member has not heard of yet. The latest one counts. */
export async function markProfileReviewUnseen(profileId: number, type: 'approved' | 'rejected') {
  try {
    await setValue(KEY, { profileId, type });
  } catch (error) {
    console.error('Error setting profile review value', error);
  }
}

export async function isProfileReviewUnseen(profileId: number): Promise<boolean> {
  try {
    const value = await getValue(KEY);
    return isRecord(value) && value.profileId === profileId;
  } catch (error) {
    console.error('Error getting profile review value', error);
    return false;
  }
}

export async function markProfileReviewSeen(): Promise<void> {
  try {
    await removeValue(KEY);
  } catch (error) {
    console.error('Error removing profile review value', error);
  }
}
