import { useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { distinctBy } from '@/core/lists';
import { fetchPastHeld } from '@/core/requests/fetchPastHeld';
import type { Message } from '@/domain/messages/conversation';
import { fetchMessages } from '@/domain/messages/conversationApi';
import { type PaginatedFetcherResult, usePaginatedFetcher } from '@/ui/lists/usePaginatedFetcher';

export const MESSAGE_PAGE_SIZE = 100;

export type MessageList = PaginatedFetcherResult<Message>;

/** The messages of a conversation, the newest first. */
export function useMessages({
  slug,
  conversationId,
}: {
  readonly slug: string;
  readonly conversationId: number | null;
}): MessageList {
  const apiClient = useApiClient();
  const heldRef = useRef<readonly Message[]>([]);
  return usePaginatedFetcher<Message>({
    fetchKey: `${slug}/${conversationId}`,
    fetchLimit: MESSAGE_PAGE_SIZE,
    mergeData: (pages) => {
      heldRef.current = mergeMessages(pages);
      return heldRef.current;
    },
    fetchData: async ({ offset, limit, lastItem }) => {
      if (conversationId === null) return { data: [], complete: true };
      const page = { slug, conversationId, limit };
      if (offset === 0 || !lastItem) return fetchMessages(apiClient, page);
      return fetchPastHeld({
        held: heldRef.current,
        lastItem,
        limit,
        fetchAfter: ({ id: beforeId }) => fetchMessages(apiClient, { ...page, beforeId }),
      });
    },
  });
}

/** A message that is there already keeps its record, and its row with it. */
function mergeMessages({
  prevData,
  nextData,
}: {
  readonly prevData: readonly Message[] | null;
  readonly nextData: readonly Message[];
}): Message[] {
  return distinctBy([...(prevData ?? []), ...nextData], ({ id }) => id).sort(
    (a, b) => b.dateCreated - a.dateCreated,
  );
}
