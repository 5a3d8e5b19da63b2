import type { ApiClient } from '@/core/api/ApiClient';
import type { SubmissionActivity } from '@/domain/submissions/submission';
import { fetchSubmissionActivity } from '@/domain/submissions/submissionApi';
import type { PaginatedFetcherOptions } from '@/ui/lists/usePaginatedFetcher';

import { mergeSubmissionActivityItems } from './mergeSubmissionActivityItems';

export const ACTIVITY_PAGE_SIZE = 100;

type ActivityPages = Required<
  Pick<PaginatedFetcherOptions<SubmissionActivity>, 'fetchKey' | 'fetchLimit' | 'fetchData' | 'mergeData'>
>;

/** The pages of a submission's activity: a reload adds what is new, and older pages go on where they ended. */
export function createActivityPages(apiClient: ApiClient, submissionId: number): ActivityPages {
  /** What is held has no gaps: it goes from the newest item to `last`. */
  let heldIds: ReadonlySet<number> = new Set();
  let last = { id: 0, isEnd: false };

  const joinsHeld = (page: readonly SubmissionActivity[]) => page.some(({ id }) => heldIds.has(id));

  return {
    fetchKey: String(submissionId),
    fetchLimit: ACTIVITY_PAGE_SIZE,
    async fetchData({ offset, limit }) {
      const data = await fetchSubmissionActivity(apiClient, {
        submissionId,
        limit,
        beforeId: offset === 0 ? null : last.id,
      });
      const isReload = offset === 0 && joinsHeld(data);
      return { data, complete: isReload ? last.isEnd : data.length < limit };
    },
    mergeData({ prevData, nextData, offset }) {
      const isReload = offset === 0 && joinsHeld(nextData);
      if (!isReload) {
        last = { id: nextData.at(-1)?.id ?? last.id, isEnd: nextData.length < ACTIVITY_PAGE_SIZE };
      }
      // After very much news, what is between would be missing.
      const isFarBehind = offset === 0 && !isReload;
      const items = mergeSubmissionActivityItems({ prevData: isFarBehind ? null : prevData, nextData });
      heldIds = new Set(items.map(({ id }) => id));
      return items;
    },
  };
}
