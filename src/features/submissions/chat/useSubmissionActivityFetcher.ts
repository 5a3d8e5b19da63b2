import { useMemo } from 'react';

import { useApiClient } from '@/core/AppContext';
import type { RequestState } from '@/core/requests/useRequestReducer';
import type { SubmissionActivity } from '@/domain/submissions/submission';
import { usePaginatedFetcher } from '@/ui/lists/usePaginatedFetcher';

import { createActivityPages } from './activityPages';

export interface SubmissionActivityFetcher {
  /** Newest first. */
  readonly activityRequest: RequestState<readonly SubmissionActivity[]>;
  readonly isErrorOfOlder: boolean;
  /** Loads the next older page; after a failure, what failed. */
  readonly fetchOlderActivity: () => void;
  /** Ends with the request, whatever became of it. */
  readonly onRefreshActivity: (offset: number) => Promise<void>;
}

/** What happened to a submission, page by page: all that its chat needs. */
export function useSubmissionActivityFetcher(submissionId: number): SubmissionActivityFetcher {
  const apiClient = useApiClient();
  const pages = useMemo(() => createActivityPages(apiClient, submissionId), [apiClient, submissionId]);
  const { req, isErrorFurtherOn, fetchMore, refresh } = usePaginatedFetcher<SubmissionActivity>(pages);
  return {
    activityRequest: req,
    isErrorOfOlder: isErrorFurtherOn,
    fetchOlderActivity: fetchMore,
    onRefreshActivity: refresh,
  };
}
