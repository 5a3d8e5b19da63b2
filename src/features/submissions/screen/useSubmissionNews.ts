import { isRecord } from '@/core/errors';
import { useListeningStart } from '@/member/news/useListeningStart';
import { useNewsWatcher } from '@/member/news/useNewsWatcher';
import { useRefocused } from '@/navigation/focus';

/** Tells of news about the submission that the member looks at, and of their return to it. No banner is needed then. */
export function useSubmissionNews(submissionId: number, onNews: () => void) {
  useRefocused(onNews);
  useListeningStart(onNews);
  useNewsWatcher({
    isMeant: ({ data }) => isRecord(data) && data.submissionId === submissionId,
    hideNotification: true,
    onReceived: onNews,
  });
}
