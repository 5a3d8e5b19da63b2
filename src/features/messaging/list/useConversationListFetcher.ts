import { useEffect, useEffectEvent, useRef } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { distinctBy } from '@/core/lists';
import { fetchPastHeld } from '@/core/requests/fetchPastHeld';
import type { Conversation } from '@/domain/messages/conversation';
import { useRefreshOnNews } from '@/member/news/useRefreshOnNews';
import { useIsFocused } from '@/navigation/focus';
import { type PaginatedFetcherResult, usePaginatedFetcher } from '@/ui/lists/usePaginatedFetcher';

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
  const heldRef = useRef<readonly Conversation[]>([]);
  const list = usePaginatedFetcher<Conversation>({
    fetchKey: slug,
    fetchLimit: PAGE_SIZE,
    refreshOnRefocus: true,
    mergeData: (pages) => {
      heldRef.current = mergeConversations(pages);
      return heldRef.current;
    },
    fetchData: ({ offset, limit, lastItem }) => {
      const page = { slug, limit };
      if (offset === 0 || !lastItem) return fetchConversations(apiClient, page);
      return fetchPastHeld({
        held: heldRef.current,
        lastItem,
        limit,
        fetchAfter: ({ latestMessage }) =>
          fetchConversations(apiClient, { ...page, beforeMessageId: latestMessage?.id }),
      });
    },
  });

  const refresh = useEffectEvent(() => void list.refresh());
  const isFocused = useIsFocused(); // beneath a conversation the list waits until the member is back
  useEffect(() => (isFocused ? subscribeToSentMessages(() => refresh()) : undefined), [isFocused]);
  useRefreshOnNews({ viewerId, about: 'conversations' }, () => void list.refresh());
  return list;
}

async function fetchConversations(
  apiClient: ApiClient,
  { slug, ...query }: { readonly slug: string; readonly limit: number; readonly beforeMessageId?: number },
): Promise<{ readonly data: Conversation[] }> {
  const path = apiPath`/v2/profiles/${slug}/conversations`;
  return { data: await apiClient.getRequiredRecords(path, 'conversation', query) };
}

/** A conversation with a new message moves to the top; what was loaded further down stays. */
function mergeConversations({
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
