import { useApiClient } from '@/core/AppContext';
import { useJobPostListFetcher } from '@/domain/jobs/useJobPostListFetcher';
import { useIsFocused } from '@/navigation/focus';
import { useAppStateReactivateListener } from '@/ui/loading/useAppStateReactivateListener';

import type { JobBoardFilters } from './filters/jobBoardFilters';
import { fetchJobPostsOpenNear, type JobBoardListParams } from './jobBoardApi';
import { JOB_BOARD_PAGE_SIZE } from './splitJobPosts';

/** The jobs that the filters ask for. While the board loads anew, those of the last visit stand in. */
export function useOpenJobPosts({ refreshKey, ...query }: JobBoardFilters, params: JobBoardListParams) {
  const apiClient = useApiClient();
  const { req, ...list } = useJobPostListFetcher({
    collectionType: 'all',
    forProfileSlug: params.viewerSlug,
    query,
    refreshKey,
    fetchLimit: JOB_BOARD_PAGE_SIZE,
    startsWithOlder: true,
    async fetchPage(page) {
      const { posts, ...answer } = await fetchJobPostsOpenNear(apiClient, { ...params, ...page });
      return { ...answer, data: posts };
    },
  });
  const isInFront = useIsFocused();
  useAppStateReactivateListener(() => {
    if (isInFront) void list.refresh(); // beneath other screens it waits for the way back
  });
  return { ...list, ...req, posts: req.data };
}
