import { isRecord } from '@/core/errors';
import { getValue, removeValue, setValue } from '@/core/storage/storage';

const KEY = 'profileReviewed';

/** Remembers a review that its member has not heard of yet. The latest one counts. */
export async function markProfileReviewUnseen(
  profileId: number,
  type: 'approved' | 'rejected',
): Promise<void> {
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
