import { useEffect, useEffectEvent } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { distinctBy } from '@/core/lists';
import { subscribeToInAppNotifications } from '@/core/push/realtime';
import { useIsFocused } from '@/navigation/focus';
import { type PaginatedFetcherResult, usePaginatedFetcher } from '@/ui/lists/usePaginatedFetcher';
import { useCatchUp } from '@/ui/theme/useCatchUp';

import type { Conversation } from '../conversation/conversation';
import { subscribeToSentMessages } from '../outbox/sentMessages';

const PAGE_SIZE = 20;

/** The conversations of a profile, the latest first. */
export function useConversationListFetcher({
  slug,
  viewerId,
}: {
  readonly slug: string;
  readonly viewerId: number;
}): PaginatedFetcherResult<Conversation> {
  const apiClient = useApiClient();
  const list = usePaginatedFetcher<Conversation>({
    fetchKey: slug,
    fetchLimit: PAGE_SIZE,
    refreshOnRefocus: true,
    mergeData: mergeConversations,
    fetchData: ({ offset, limit, lastItem }) =>
      fetchConversations(apiClient, {
        slug,
        limit,
        beforeMessageId: offset > 0 ? lastItem?.latestMessage?.id : undefined,
      }),
  });

  const refresh = useEffectEvent(() => void list.refresh());
  useEffect(() => subscribeToInAppNotifications(viewerId, () => refresh()), [viewerId]);
  const isFocused = useIsFocused(); // beneath a conversation the list waits until the member is back
  useEffect(() => (isFocused ? subscribeToSentMessages(() => refresh()) : undefined), [isFocused]);
  useCatchUp(() => void list.refresh());
  return list;
}

function fetchConversations(
  apiClient: ApiClient,
  { slug, ...query }: { readonly slug: string; readonly limit: number; readonly beforeMessageId?: number },
): Promise<Conversation[]> {
  return apiClient.getRequiredRecords(apiPath`/v2/profiles/${slug}/conversations`, 'conversation', query);
}

/** A conversation with a new message moves to the top; what was loaded further down stays. */
export function mergeConversations({
  prevData,
  nextData,
}: {
  readonly prevData: readonly Conversation[] | null;
  readonly nextData: readonly Conversation[];
}): Conversation[] {
  return distinctBy([...nextData, ...(prevData ?? [])], ({ id }) => id).sort(
    (a, b) => (b.latestMessage?.dateCreated ?? 0) - (a.latestMessage?.dateCreated ?? 0),
  );
}
