import type { Profile } from '@/domain/profile/profile';
import { getCleanName } from '@/domain/profile/profileNames';

import type { SubmissionActivityItem, SubmissionChatItem } from './submissionChatItem';

const PAUSE_MS = 60_000;

/** Whether the viewing profile said it, or somebody in its name. */
export function isActivityChatListItemSentBySelf(
  item: SubmissionActivityItem,
  profile: Pick<Profile, 'id'>,
): boolean {
  return (
    item.profile?.id === profile.id || (item.type === 'add_message' && item.data?.sender?.id === profile.id)
  );
}

/** Who wrote it in the name of the viewing organisation. */
export function getActivityItemRepName(item: SubmissionActivityItem, profile: Profile): string | null {
  if (profile.profileType !== 'organization' || !item.profile) return null;
  return getCleanName(item.profile.fullName, item.profile.defaultSpecialtyName);
}

/** The messages that somebody writes one after the other share the time below the last. */
export function showsTimestamp(item: SubmissionChatItem, nextItem: SubmissionChatItem | null): boolean {
  return (
    !nextItem ||
    nextItem.type === 'dynamic' ||
    nextItem.profile?.id !== item.profile?.id ||
    nextItem.dateCreated - item.dateCreated >= PAUSE_MS
  );
}
