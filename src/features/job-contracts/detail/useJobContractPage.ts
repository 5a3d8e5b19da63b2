import { isGoneError } from '@/core/errors';
import { useSession } from '@/core/session/SessionProvider';
import { isJobClient } from '@/domain/jobs/jobPostRules';
import { useJobPostFetcher } from '@/domain/jobs/useJobPostFetcher';
import { isSupportAdmin } from '@/domain/profile/permissions';
import { useCombinedJobContractChangeLogEntryProps } from '@/features/jobs/history/useCombinedJobContractChangeLogEntryProps';
import { useRefocused } from '@/navigation/focus';

import { useJobContractFetcher } from '../useJobContractFetcher';
import { useJobContractNotificationWatcher } from '../useJobContractNotificationWatcher';

export interface JobContractAddress {
  readonly jobPostSlug: string;
  /** Without one, the page leads to all applications. */
  readonly contractId: number | null;
}

/** A job, an application for it and what happened to both, kept fresh while the page is in front. */
export function useJobContractPage({ jobPostSlug, contractId }: JobContractAddress) {
  const session = useSession();
  const post = useJobPostFetcher({ jobPostSlug });
  const contractRequest = useJobContractFetcher({ contractId });
  // What the service no longer shows to this member makes room; any other failure leaves it in sight.
  const jobPost = isGoneError(post.error) ? null : post.data;
  const stored = isGoneError(contractRequest.error) ? null : contractRequest.data;
  // A link may name a contract of another post.
  const contract = stored && jobPost && stored.jobPostId === jobPost.id ? stored : null;
  const [activity, refreshActivity] = useCombinedJobContractChangeLogEntryProps({
    contract,
    jobPost,
    isClient: jobPost !== null && isJobClient(jobPost, session),
    isSupport: isSupportAdmin(session),
  });

  /** Ends with the contract: until it is here, a step that was taken would be offered again. */
  const refresh = () => {
    void post.refresh();
    void refreshActivity();
    return contractRequest.refresh();
  };
  useRefocused(() => void refresh());
  useJobContractNotificationWatcher({
    contractId,
    jobPostSlug,
    hideNotification: true,
    onReceived: () => void refresh(),
  });

  return {
    jobPost,
    isPostLoading: post.loading,
    contract,
    /** The contract that was asked for is not here yet, or no more. */
    isContractMissing: contractId !== null && !stored,
    error: post.error ?? contractRequest.error,
    activity: activity ?? [],
    refresh,
  };
}
