import { useApiClient } from '@/core/AppContext';
import { distinctBy } from '@/core/lists';
import { type PaginatedFetcherResult, usePaginatedFetcher } from '@/ui/lists/usePaginatedFetcher';

import type { Message } from './conversation';
import { fetchMessages } from './conversationApi';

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
  return usePaginatedFetcher<Message>({
    fetchKey: `${slug}/${conversationId}`,
    fetchLimit: MESSAGE_PAGE_SIZE,
    mergeData: mergeMessages,
    fetchData: ({ offset, limit, lastItem }) =>
      conversationId === null
        ? { data: [], complete: true }
        : fetchMessages(apiClient, {
            slug,
            conversationId,
            limit,
            ...(offset > 0 && lastItem && { beforeId: lastItem.id }),
          }),
  });
}

/** A message that is there already keeps its record, and its row with it. */
export function mergeMessages({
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
