import type { ApiQuery } from '@/core/api/ApiClient';
import { useCallForWorkListFetcher } from '@/features/calls/useCallForWorkListFetcher';
import type { GetPublishedFilters } from '@/navigation/paths/getPublishedFilters';
import { useScrollViewObservedItem } from '@/ui/scrolling/scrollObserver';

interface CallSectionOptions {
  readonly id: string;
  /** The section stands at the top of the page, and loads at once. */
  readonly initialIsVisible?: boolean;
  readonly collectionId: string;
  readonly path: string;
  readonly params: ApiQuery;
  readonly filters?: GetPublishedFilters;
  readonly refreshKey: string;
}

/** Calls for a section that waits until it comes into view; the result is what a list of calls takes. */
export function useCallSection({ id, initialIsVisible, ...list }: CallSectionOptions) {
  const { isVisible, viewRef } = useScrollViewObservedItem({ id, initialIsVisible, threshold: 0.5 });
  const { req, refresh } = useCallForWorkListFetcher({ ...list, owner: null, enabled: isVisible });
  return { id, isVisible, viewRef, req, onRetry: refresh };
}
