import { useApiClient } from '@/core/AppContext';
import { useStore } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';

import type { JobPost } from '../jobPost';
import { parseJobPostListMetadata } from '../jobPostListMetadata';
import { getCollectionPostsFromStoreState, getJobPostCollectionId } from '../jobPostStore';
import { useJobPostListFetcher } from '../useJobPostListFetcher';
import type { JobBoardFilters } from './filters/jobBoardFilters';
import { fetchJobPostsOpenNear, type JobBoardListParams } from './jobBoardApi';
import { JOB_BOARD_PAGE_SIZE } from './splitJobPosts';

/** The jobs that the filters ask for. While the board loads anew, those of the last visit stand in. */
export function useOpenJobPosts(filters: JobBoardFilters, params: JobBoardListParams) {
  const apiClient = useApiClient();
  const store = useStore();
  const { req, ...list } = useJobPostListFetcher({
    collectionType: 'all',
    forProfileSlug: params.viewerSlug,
    fetchKey: JSON.stringify(filters),
    fetchLimit: JOB_BOARD_PAGE_SIZE,
    refreshOnRefocus: true,
    revalidate: true,
    async fetchData({ offset, limit }) {
      const { posts, ...page } = await fetchJobPostsOpenNear(apiClient, { ...params, offset, limit });
      return { ...page, data: posts, metadata: parseJobPostListMetadata(null) };
    },
  });
  const isWaiting = !req.data && !req.error;
  const posts = isWaiting ? getPostsOfLastVisit(store.getState(), filters, params.viewerSlug) : req.data;
  return { ...list, ...req, posts };
}

function getPostsOfLastVisit(
  state: StoreState,
  filters: JobBoardFilters,
  forProfileSlug: string | null,
): readonly JobPost[] | null {
  const id = getJobPostCollectionId({ type: 'all', forProfileSlug });
  const stored = Object.values(state.jobPostCollectionsById ?? {}).find(
    (collection) => collection?.id === id,
  );
  if (!stored?.fetchKey) return null;

  const { refreshKey } = JSON.parse(stored.fetchKey) as JobBoardFilters;
  if (stored.fetchKey !== JSON.stringify({ ...filters, refreshKey })) return null;
  return getCollectionPostsFromStoreState(state, id, stored.fetchKey).jobPosts;
}
