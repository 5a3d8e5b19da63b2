import { isNotificationForJobContract } from '@/features/jobs/news/jobNewsPaths';
import { useNewsWatcher } from '@/member/news/useNewsWatcher';

interface JobContractNotificationWatcher {
  /** Without both of them there is nothing to watch. */
  readonly contractId: number | null;
  readonly jobPostSlug: string | null;
  readonly hideNotification: boolean;
  readonly onReceived: () => void;
}

/** Tells of news about a contract on screen. */
export function useJobContractNotificationWatcher({
  contractId,
  jobPostSlug,
  ...watcher
}: JobContractNotificationWatcher) {
  useNewsWatcher({
    ...watcher,
    isMeant: (content) =>
      contractId !== null &&
      jobPostSlug !== null &&
      isNotificationForJobContract(content, contractId, jobPostSlug),
  });
}
