import { useRef } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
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
  const heldRef = useRef<readonly Message[]>([]);
  return usePaginatedFetcher<Message>({
    fetchKey: `${slug}/${conversationId}`,
    fetchLimit: MESSAGE_PAGE_SIZE,
    mergeData: (pages) => {
      heldRef.current = mergeMessages(pages);
      return heldRef.current;
    },
    fetchData: ({ offset, limit, lastItem }) => {
      if (conversationId === null) return { data: [], complete: true };
      const page = { slug, conversationId, limit };
      return offset > 0 && lastItem
        ? fetchOlderMessages(apiClient, { ...page, beforeId: lastItem.id, held: heldRef.current })
        : fetchMessages(apiClient, page);
    },
  });
}

type OlderPage = Parameters<typeof fetchMessages>[1] & { readonly held: readonly Message[] };

/**
 * After a refresh the next pages may be there already. They are passed over: a list that does not grow would ask for no
 * more.
 */
async function fetchOlderMessages(
  apiClient: ApiClient,
  { held, ...address }: OlderPage,
): ReturnType<typeof fetchMessages> {
  const page = await fetchMessages(apiClient, address);
  const heldIds = new Set(held.map(({ id }) => id));
  const last = page.data.at(-1);
  const isNews = !last || page.data.length < address.limit || page.data.some(({ id }) => !heldIds.has(id));
  return isNews ? page : fetchOlderMessages(apiClient, { ...address, beforeId: last.id, held });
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
