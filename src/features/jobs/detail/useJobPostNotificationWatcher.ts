import { useNewsWatcher } from '@/member/news/useNewsWatcher';

import { isNotificationForJobPost } from '../news/jobNewsPaths';

interface JobPostNotificationWatcher {
  readonly jobPostSlug: string;
  readonly onRefresh: () => void;
}

/** Refreshes a job post on screen when there are news about it, in place of a notice. */
export function useJobPostNotificationWatcher({ jobPostSlug, onRefresh }: JobPostNotificationWatcher) {
  useNewsWatcher({
    isMeant: (content) => isNotificationForJobPost(content, jobPostSlug),
    hideNotification: true,
    onReceived: onRefresh,
  });
}
