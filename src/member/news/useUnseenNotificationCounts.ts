import { getOwn } from '@/core/store/keyedRecord';

import type { UnseenCounts, UnseenCountsBySlug } from './notificationCounts';

interface CountsSource {
  readonly notifCtx: { readonly allInfoBySlug: UnseenCountsBySlug };
  readonly sessionSlug: string | null | undefined;
}

/** The numbers of all badges, for the member and the profiles that they manage. */
export function useUnseenNotificationCounts({ notifCtx, sessionSlug }: CountsSource) {
  return sumUnseenCounts(notifCtx.allInfoBySlug, sessionSlug);
}

export function sumUnseenCounts(infoBySlug: UnseenCountsBySlug, sessionSlug: string | null | undefined) {
  const own = sessionSlug ? getOwn(infoBySlug, sessionSlug) : undefined;
  const sum = (count: (info: UnseenCounts) => number | null) =>
    own ? Object.values(infoBySlug).reduce((total, info) => total + (count(info) ?? 0), 0) : 0;

  // Every entry counts the jobs of all profiles.
  const posted = own?.unseenPostedJobPostCount ?? 0;
  const applied = own?.unseenAppliedJobPostCount ?? 0;
  return {
    totalUnseenNotificationCount: sum((info) => info.unseenNotificationCount),
    totalUnseenConversationCount: sum((info) => info.unseenConversationCount),
    totalUnseenSubmissionCount: sum((info) => info.unseenSubmissionCount),
    totalUnseenPostedJobPostCount: posted,
    totalUnseenAppliedJobPostCount: applied,
    totalUnseenJobPostCount: posted + applied,
  };
}
