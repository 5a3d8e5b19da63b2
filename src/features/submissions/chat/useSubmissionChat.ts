import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { change } from '@/core/requests/changes';
import { sendOrRefresh } from '@/core/requests/refusals';
import { getViewerProfile } from '@/core/session/session';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import type { Profile } from '@/domain/profile/profile';
import { getCleanName } from '@/domain/profile/profileNames';
import { getActivityItemText } from '@/domain/submissions/getActivityItemText';
import type { Submission } from '@/domain/submissions/submission';
import { fetchSubmissionActivity } from '@/domain/submissions/submissionApi';
import { getSubmissionThings } from '@/domain/submissions/submissionThings';
import { useOutbox } from '@/features/messaging/outbox/useOutbox';

import { ACTIVITY_PAGE_SIZE } from './activityPages';
import { addDynamicSubmissionActivityItems } from './addDynamicSubmissionActivityItems';
import { createTempMessageItem, isSameMessage, type SubmissionActivityItem } from './submissionChatItem';
import type { SubmissionActivityFetcher } from './useSubmissionActivityFetcher';

interface ChatOptions extends Pick<SubmissionActivityFetcher, 'activityRequest' | 'onRefreshActivity'> {
  readonly profile: Profile;
  readonly submission: Submission;
  /** Reads the submission again: it may take no more messages. */
  readonly refreshDetail: () => Promise<unknown>;
}

const getSendPath = (id: number) => apiPath`/v2/submissions/${id}/send-message`;

const getSender = (item: SubmissionActivityItem) =>
  item.type === 'add_message' ? item.data.sender : item.profile;

/** What the chat of a submission shows, and what sends a message in it. */
export function useSubmissionChat(options: ChatOptions) {
  const { profile, submission, activityRequest, onRefreshActivity, refreshDetail } = options;
  const { id: submissionId, category } = submission;
  const stored = activityRequest.data;
  const apiClient = useApiClient();
  const viewer = getViewerProfile(useSessionOrNull());
  const { waiting, send, retry } = useOutbox<SubmissionActivityItem>(`submission/${submissionId}`, {
    stored,
    recipientName: getCleanName(category.owner.fullName, category.owner.defaultSpecialtyName),
    isSame: isSameMessage,
    // One after the other: they stand in the order in which they arrive.
    send(item) {
      const message = { senderSlug: getSender(item)?.slug, body: getActivityItemText(item) };
      const deliver = () =>
        change(getSubmissionThings(submissionId).messages, () =>
          apiClient.post(getSendPath(submissionId), message),
        );
      return sendOrRefresh(deliver, refreshDetail);
    },
    fetchNewest: () => fetchSubmissionActivity(apiClient, { submissionId, limit: ACTIVITY_PAGE_SIZE }),
    refresh: () => onRefreshActivity(0),
  });

  const items = stored && addDynamicSubmissionActivityItems(submission, [...waiting, ...stored]);

  const sendText = (text: string) => {
    const body = text.trim();
    if (body) send(createTempMessageItem(profile, body, viewer ?? profile));
  };
  const retryItem = (item: SubmissionActivityItem) => {
    if (item.id >= 0) console.warn("Can't resend already-sent message");
    else retry(item);
  };
  return { items, sendText, retry: retryItem };
}
