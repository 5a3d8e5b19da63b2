import { useReading, useReread } from '@/core/requests/useReread';
import type { Profile } from '@/domain/profile/profile';

/**
 * Loads a profile again when the viewer follows it or no longer does, or hears that it follows them: what they may see
 * changes with it, and so do the counts. The service has to know first.
 */
export function useFollowedRefresh({ id }: Profile, onRefresh: () => unknown): void {
  useReread(`follow/${id}`, useReading(), () => void onRefresh());
}
