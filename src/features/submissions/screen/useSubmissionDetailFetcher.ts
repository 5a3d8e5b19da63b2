import { useEffect, useEffectEvent } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { readSettled } from '@/core/requests/changes';
import { useFetcher } from '@/core/requests/useFetcher';
import type { RequestState } from '@/core/requests/useRequestReducer';
import type { LoggedInSession } from '@/core/session/session';
import { useStore } from '@/core/store/store';
import { useOnceFor } from '@/core/useOnceFor';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { Submission } from '@/domain/submissions/submission';
import { fetchDetailedSubmission } from '@/domain/submissions/submissionApi';
import { getSubmissionThings } from '@/domain/submissions/submissionThings';
import { getSubmissionWorks } from '@/domain/submissions/submissionWorks';
import { addWorksToCollectionStoreState } from '@/domain/works/workCollectionStore';
import { useNotificationContext } from '@/member/news/NotificationProvider';
import { useIsFocused } from '@/navigation/focus';

import { isOwnSubmission } from '../isOwnSubmission';
import { isSubmissionUnseen } from '../isSubmissionUnseen';

interface SubmissionDetailOptions {
  readonly submissionId: number;
  readonly viewerSession: LoggedInSession;
  /** What happened to it is on the screen. */
  readonly hasActivity: boolean;
}

interface SubmissionDetailFetcher {
  readonly req: RequestState<Submission>;
  readonly refresh: () => Promise<void>;
}

/** A submission for those who made it, and for staff. Whoever made it has seen its news by that. */
export function useSubmissionDetailFetcher(options: SubmissionDetailOptions): SubmissionDetailFetcher {
  const { submissionId, viewerSession, hasActivity } = options;
  const apiClient = useApiClient();
  const store = useStore();
  const isFocused = useIsFocused();
  const { req, refresh } = useFetcher(fetchSubmission, submissionId, {
    about: getSubmissionThings(submissionId).status,
  });

  const submission = req.data;
  const { refreshCounts } = useNotificationContext(submission?.submitter.slug);
  const isOwn = submission !== null && isOwnSubmission(viewerSession, submission);
  const isRefused = submission !== null && !isOwn && !isStaffAdmin(viewerSession);

  const takeIn = useEffectEvent((loaded: Submission) => {
    if (isRefused) return;
    const { id, workEntries, statusDate } = loaded;
    store.setState((prevState) =>
      addWorksToCollectionStoreState({
        prevState,
        collectionId: `submission/${id}`,
        newWorks: getSubmissionWorks(workEntries, statusDate),
        position: 0,
        complete: true,
        reset: true,
      }),
    );
  });
  useEffect(() => {
    if (submission) takeIn(submission);
  }, [submission]);
  useOnceFor(submission, hasActivity && isFocused, (loaded) => {
    if (!isOwn || !isSubmissionUnseen(loaded)) return;
    markSubmissionSeen(apiClient, submissionId).then(
      () => refreshCounts?.(),
      (error: unknown) => console.log('Failed to mark submission seen', normalizeError(error).name),
    );
  });

  return { req: isRefused ? { ...req, data: null, error: NOT_AUTHORIZED } : req, refresh };
}

const markSubmissionSeen = (apiClient: ApiClient, id: number) =>
  apiClient.post(apiPath`/v2/submissions/${id}/mark-notifications-seen`);

const NOT_AUTHORIZED = new Error('Not authorized to view submission as submitter');

const fetchSubmission = (apiClient: ApiClient, submissionId: number) =>
  readSettled(getSubmissionThings(submissionId).edits, () =>
    fetchDetailedSubmission(apiClient, submissionId, { includeDeletedWorks: true }),
  );
